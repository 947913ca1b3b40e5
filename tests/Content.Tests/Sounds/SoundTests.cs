namespace Content.Tests;

public class SoundTests
{
    /// <summary>Decibels by which rounded peaks and short sounds may miss their loudness.</summary>
    private const double Tolerance = 0.5;

    public SoundTests() => AllContent.Register();

    [Fact]
    public void EverySoundCanBeMadeAndKeepsToItsLoudness()
    {
        var wrong = Assets.All<SoundEffect>().AsParallel().WithDegreeOfParallelism(2).Select(static sound =>
        {
            var recording = sound.Render();
            var loudness = Loudness.Loudest(recording.Left, recording.Right);
            return Math.Abs(loudness - sound.Loudness) > Tolerance ? $"{sound} measures {loudness:0.0} dB instead of {sound.Loudness}." : "";
        });
        Assert.All(wrong, Assert.Empty);
    }

    [Fact]
    public void EveryTuneCanBePlayed() => Assert.All(Assets.All<Tune>(), static tune => Assert.NotEmpty(new Score(tune).Cues));
}

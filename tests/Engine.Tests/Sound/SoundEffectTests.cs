namespace Engine.Tests;

public class SoundEffectTests
{
    [Fact]
    public void ALoopClosesWithoutASeam()
    {
        var engine = new SoundEffect("Engine")
        {
            Loop = 0.5,
            Layers =
            {
                new Hiss { Kind = HissKind.Brown, LowPass = 300, Sustained = true },
                new Tone { Pitch = 120, Sustained = true },
                new Repeat { Count = 5, Every = 0.1, Of = _ => new Tone { Pitch = 200, Decay = 0.3 } },
            },
        };
        var samples = engine.Render().Left;
        Assert.Equal(Mixer.Rate / 2, samples.Length);
        var largestStep = samples.Zip(samples.Skip(1), (one, next) => Math.Abs(next - one)).Max();
        Assert.InRange(Math.Abs(samples[0] - samples[^1]), 0, largestStep);
    }

    [Fact]
    public void ASoundIsAsLoudAndAsHighAsWritten()
    {
        var sound = new SoundEffect("Beep") { Loudness = -30, Takes = 2, Layers = { new Tone { Pitch = Notes.Hertz(Notes.Read("A4")), Hold = 1 } } };
        var recording = sound.Render();
        Assert.Equal(-30, Loudness.Loudest(recording.Left, recording.Right), 0.1);
        var crossings = recording.Left.Take(Mixer.Rate).Zip(recording.Left.Skip(1), (one, next) => one < 0 && next >= 0).Count(isRising => isRising);
        Assert.InRange(crossings, 439, 441);
        Assert.NotEqual(recording.Left, sound.Render(take: 1).Left);
    }

    [Fact]
    public void SmallLettersArePlayedSoftly()
    {
        var samples = new SoundEffect("Chime") { Layers = { new Phrase { By = Beep, Notes = "A4 a4", Step = 0.5 } } }.Render().Left;
        Assert.InRange(samples[..(Mixer.Rate / 2)].Max() / samples[(Mixer.Rate / 2)..].Max(), 1.5, 2.5);
        var score = new Score(new Tune("March") { Chords = "C", Parts = { new TunePart { By = Beep, Notes = "A4 a4" } } });
        Assert.All(score.Cues.Chunk(2), static pair => Assert.True(pair[0].Left > pair[1].Left));

        static SoundEffect Beep(double pitch, double seconds) => new("Beep") { Layers = { new Tone { Pitch = pitch, Hold = seconds / 2 } } };
    }

    [Theory]
    [InlineData("Bb3", 58)]
    [InlineData("C#5", 73)]
    [InlineData("C4", 60)]
    public void NotesAreReadByName(string name, int note) => Assert.Equal(note, Notes.Read(name));

    [Theory]
    [InlineData("H4")]
    [InlineData("C")]
    public void AWrongNoteIsNamed(string name) => Assert.Contains($"\"{name}\"", Assert.Throws<FormatException>(() => Notes.Read(name)).Message);
}

namespace Game.Tests;

public class AudioPlayerTests
{
    private readonly AudioPlayer player = new();
    private readonly AudioUnit unit = new() { clip = SoundManagerTests.Beep(1), audioInfo = { maxVolume = 1, delayBetweenSameSounds = 0.5f } };
    private readonly AudioUnit loop = new() { clip = SoundManagerTests.Beep(1), audioInfo = { maxVolume = 1, loop = true } };

    public AudioPlayerTests()
    {
        App.Reset(new AppOptions { Seed = 1 });
        Scenes.Active.Add(new Node("Player") { Components = { player } });
    }

    [Fact]
    public void AnIdKeepsItsPaceUnlessForced()
    {
        player.PlayAudio(unit, "gun");
        Pass(0.1f);
        player.PlayAudio(unit, "gun");
        Assert.Equal(1, Count("gun"));
        player.PlayAudio(unit, "gun", force: true);
        Assert.Equal(2, Count("gun"));
        Pass(0.45f);
        player.PlayAudio(unit, "gun");
        Assert.Equal(3, Count("gun"));
        player.PlayAudio(loop, "gun", isOnlyOneSoundLikeThis: true);
        Assert.Equal(3, Count("gun"));
        Pass(2);
        Assert.Equal(0, Count("gun"));
    }

    [Fact]
    public void AnIdIsFadedOutAsAWholeAndMayStartAnewMeanwhile()
    {
        player.PlayAudio(loop, "music");
        player.PlayAudio(loop, "music");
        var old = player.PlayingObjects["music"].ToArray();
        Pass(0.5f);
        player.StopAudio("music", new TweenAnimationInfo(1, 0));
        player.PlayAudio(loop, "music");
        Pass(0.5f);
        Assert.All(old, controller => Assert.InRange(controller.Volume, 0.2f, 0.8f));

        player.StopAudio("music", new TweenAnimationInfo(1, 0));
        Assert.All(old, controller => Assert.Null(controller.PlaingId));
        Pass(1.2f);
        Assert.Equal(0, Count("music"));
    }

    [Fact]
    public void ADelayedSoundThatIsStoppedNeverStarts()
    {
        loop.audioInfo.delayToPlaySound = 1;
        player.PlayAudio(loop, "horn");
        var controller = player.PlayingObjects["horn"][0];
        Pass(0.5f);
        player.StopAudio("horn");
        for (var i = 0; i < 40; i++)
        {
            Pass(0.05f);
            Assert.False(controller.audioSource.IsPlaying);
        }
        Assert.Null(controller.PlaingId);
    }

    private static void Pass(float seconds) => SoundManagerTests.Pass(seconds);

    private int Count(string id) => player.PlayingObjects.TryGetValue(id, out var playing) ? playing.Count : 0;
}

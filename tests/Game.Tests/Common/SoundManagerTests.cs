/*
 * Plays sounds through a SoundManager that sits on a node of the active scene, and checks limits,
 * endings, mute and pause reasons, and fades. Time moves only when Pass runs frames, so a test
 * plays or stops something, passes time and then looks at the wrappers or at the callbacks it
 * counted. The constructor registers a one-second shot and a looping music sound that the tests
 * share by key.
 */
namespace Game.Tests;

public class SoundManagerTests
{
    private readonly SoundManager manager = new();

    public SoundManagerTests()
    {
        App.Reset(new AppOptions { Seed = 1 });
        Scenes.Active.Add(new Node("Sounds") { Components = { manager } });
        manager.AddSound("shot", Beep(1));
        manager.AddSound("music", new SoundConfig { Clip = Beep(1), Loop = true, TypeOfSound = SoundType.Music });
    }

    [Fact]
    public void TheNewestGivesWayOverallAndByKey()
    {
        // The limit is three and four loops are started. The fourth pushes out the third, the
        // newest of those already playing, so index 2 is the one that disappears.
        manager.maxSoundsCount = 3;
        var first = PlayAll("music", "music", "music", "music");
        // The one pushed out still exists until a frame has run.
        Assert.All(first, sound => Assert.True(sound.Exists()));
        Pass(0.05f);
        Assert.Equal([true, true, false, true], first.Select(sound => sound.Exists()));

        manager.StopAll();
        // The same key gets a new setting with a limit of two. Three sounds stay within the
        // overall limit of three, so the loss of the second one comes from the limit of the key.
        manager.AddSound("music", Beep(1), limiter: 2);
        Pass(0.05f);
        var second = PlayAll("music", "music", "music");
        Pass(0.05f);
        Assert.Equal([true, false, true], second.Select(sound => sound.Exists()));
    }

    [Fact]
    public void SoundsEndAloneAndLoopsWhenTheyAreStopped()
    {
        manager.silenceNoSoundExceptions = true;
        manager.AddSound("empty", new SoundConfig());
        manager.AddSound("click", Beep(0.001f));
        var ended = new List<string>();
        foreach (var key in new[] { "shot", "music", "empty", "click" })
            manager.Play(key, _ => ended.Add(key));
        Pass(0.2f);
        // Both are over within 0.2 seconds, one for lack of a clip. They are sorted because their
        // order does not matter here.
        Assert.Equal(["click", "empty"], ended.Order());
        // Now 1.4 seconds have passed, more than the shot lasts, while the loop goes on.
        Pass(1.2f);
        Assert.Equal("shot", ended[^1]);
        manager.StopAll();
        Pass(0.05f);
        Assert.Equal("music", ended[^1]);
        Assert.Null(manager.Play("unknown"));
    }

    [Fact]
    public void SwitchesSilenceTheirOwnKindAndEveryReasonCounts()
    {
        var (shot, music) = (manager.Play("shot")!, manager.Play("music")!);
        manager.IsSoundEnabled = false;
        Assert.Equal((true, false), (shot.IsMuted, music.IsMuted));
        Assert.False(CommonPrefs.IsSoundEnabled);
        // A sound started while its kind is switched off begins muted.
        Assert.True(manager.Play("shot")!.IsMuted);

        music.Mute("ad");
        music.Mute("pause");
        // Reasons are held side by side: with "ad" taken back, "pause" still mutes.
        music.Unmute("ad");
        Assert.True(music.IsMuted);
        music.Unmute("pause");
        Assert.False(music.IsMuted);

        manager.SetBlocked(true, "ad");
        Assert.True(music.IsMuted);
        manager.SetBlocked(false, "ad");
        manager.IsMutedGlobally = true;
        manager.IsMutedGlobally = false;
        // Lifting the global mute must not wake the shot, whose kind is still switched off.
        Assert.Equal((true, false), (shot.IsMuted, music.IsMuted));

        music.Pause("menu");
        music.Pause("ad");
        music.Unpause("menu");
        Assert.False(music.source.IsPlaying);
        music.Unpause("ad");
        Assert.True(music.source.IsPlaying);
    }

    [Fact]
    public void FadesRunInRealTimeAndEndWithTheirSound()
    {
        // Game time stands still, so a fade that followed it would stay at volume 0.
        Clock.TimeScale = 0;
        var calls = 0;
        var music = manager.PlaySoundWithFade("music", 0.5f, 1, _ => calls++)!;
        Assert.Equal(0, music.Volume);
        Pass(1.1f);
        Assert.Equal((0.5f, 1), (music.Volume, calls));

        manager.StopSoundWithFade(music, 1);
        Pass(0.5f);
        // Halfway down from 0.5 the volume is near 0.25; the range leaves room for the size of a
        // frame.
        Assert.InRange(music.Volume, 0.1f, 0.4f);
        Pass(0.7f);
        Assert.Equal((false, 2), (music.Exists(), calls));

        var shot = manager.PlaySoundWithFade("shot", 1, 5, _ => calls++)!;
        shot.Node.Destroy();
        // Six seconds outlast the fade of five, yet the callback of a destroyed sound must stay
        // silent.
        Pass(6);
        Assert.Equal(2, calls);
    }

    internal static SoundEffect Beep(float seconds) => new("Beep") { Layers = { new Tone { Attack = 0, Hold = seconds, Decay = 0 } } };

    internal static void Pass(float seconds)
    {
        // The small margin absorbs float error in the sum, so that Pass(0.05f) is one frame and
        // Pass(0.5f) ten.
        for (var passed = 0f; passed < seconds - 0.001f; passed += 0.05f)
            App.Frame(0.05f);
    }

    private AudioSourceWrapper[] PlayAll(params string[] keys) => [.. keys.Select(key => manager.Play(key)!)];
}

namespace Game;

/// <summary>
/// Plays sounds for whoever names himself: all that one id plays can be held to a pace, kept single, and stopped together.
/// The first player survives changes of scene, later ones give way. The game's own sounds are played by <see cref="SoundManager"/>.
/// </summary>
public sealed class AudioPlayer : Component
{
    public const int AUDIO_SOURCE_POOL_COUNT = 20;
    public const string IS_MUSIC_ENABLED_SAVE_KEY = "is_music_enabled", IS_SOUND_ENABLED_SAVE_KEY = "is_sound_enabled";

    public AudioAnimationInfos defaultAudioAnimationInfo = new();
    public ITemplate<AudioSourceController> audioSourceControllerPrefab = AudioSourceController.Plain;

    private readonly Queue<AudioSourceController> audioPool = [];

    /// <summary>In game time: when the last play of each id was let through.</summary>
    private readonly Dictionary<object, double> lastPlays = [];
    private readonly Dictionary<object, List<AudioSourceController>> playingObjects = [], stoppingObjects = [];

    public static event Action<bool>? OnMusicEnableStateChange;
    public static event Action<bool>? OnSoundEnableStateChange;

    public static AudioPlayer? Instance { get; private set; }

    /// <summary>Only stored and told: the player itself silences nothing.</summary>
    public bool IsMusicEnabled
    {
        get => App.Store.GetInt(IS_MUSIC_ENABLED_SAVE_KEY, 1) == 1;
        set
        {
            App.Store.Set(IS_MUSIC_ENABLED_SAVE_KEY, value ? 1 : 0);
            OnMusicEnableStateChange?.Invoke(value);
        }
    }

    /// <summary>Only stored and told: the player itself silences nothing.</summary>
    public bool IsSoundEnabled
    {
        get => App.Store.GetInt(IS_SOUND_ENABLED_SAVE_KEY, 1) == 1;
        set
        {
            App.Store.Set(IS_SOUND_ENABLED_SAVE_KEY, value ? 1 : 0);
            OnSoundEnableStateChange?.Invoke(value);
        }
    }

    public IReadOnlyDictionary<object, List<AudioSourceController>> PlayingObjects => playingObjects;

    public void PlayAudio(AudioUnit? audioUnit, object id, bool force = false, bool isOnlyOneSoundLikeThis = false)
    {
        if (audioUnit?.clip is null || (IsLockedByDelay(audioUnit, id) && !force) || (isOnlyOneSoundLikeThis && playingObjects.ContainsKey(id)))
            return;
        var controller = audioPool.Count > 0 ? audioPool.Dequeue() : audioSourceControllerPrefab.Create(Node);
        controller.AudioUnit = audioUnit;
        controller.PlaingId = id;
        if (audioUnit.audioInfo.delayToPlaySound > 0)
            Tweens.Delay(audioUnit.audioInfo.delayToPlaySound, () => Begin(controller, audioUnit, id)).SetClock(TweenClock.Real).SetId(id);
        else
            Begin(controller, audioUnit, id);
        if (!playingObjects.TryGetValue(id, out var playing))
            playingObjects[id] = playing = [];
        playing.Add(controller);
        foreach (var additional in audioUnit.additionalClipsToPlay)
            PlayAudio(additional, id, force: true);
    }

    /// <summary>Fades out all that the id plays. What it plays from now on is not meant.</summary>
    public void StopAudio(object id, TweenAnimationInfo? animationInfo = null)
    {
        if (!playingObjects.Remove(id, out var stopping))
            return;
        Tweens.Kill(id);
        if (stoppingObjects.TryGetValue(id, out var stoppedBefore))
            StopAll(stoppedBefore); // their fade has just been killed
        foreach (var controller in stopping)
            controller.SaveVolume();
        stoppingObjects[id] = stopping;
        animationInfo ??= GetAudioAnimationInfo(stopping[0].AudioUnit!).disableAudioAnimationInfo;
        var fade = Tweens.Value(stopping, 1f, 0f, animationInfo.Duration, static (stopping, share) =>
        {
            foreach (var controller in stopping)
                controller.Volume = controller.StartVolume * Math.Clamp(share, 0, 1);
        });
        animationInfo.Setup(fade, id).OnDone(stopping, StopAll);
    }

    /// <summary>Asking counts as a play when the answer is no.</summary>
    public bool IsLockedByDelay(AudioUnit audioUnit, object id)
    {
        if (lastPlays.TryGetValue(id, out var last) && Clock.Seconds - last < audioUnit.audioInfo.delayBetweenSameSounds)
            return true;
        lastPlays[id] = Clock.Seconds;
        return false;
    }

    public AudioAnimationInfos GetAudioAnimationInfo(AudioUnit audioUnit) =>
        audioUnit.audioInfo.isRewriteSoundAnimationInfo ? audioUnit.audioInfo.audioAnimationInfo : defaultAudioAnimationInfo;

    /// <summary>Back to rest. Twice is harmless, or one speaker would serve two sounds.</summary>
    public void StopPlayingAudioSourceController(AudioSourceController controller)
    {
        if (controller.PlaingId is not { } id)
            return;
        controller.PlaingId = null;
        audioPool.Enqueue(controller);
        Forget(controller, id, playingObjects);
        Forget(controller, id, stoppingObjects);
    }

    protected override void Wake()
    {
        if (Instance.Exists())
        {
            Node.Destroy();
            return;
        }
        Instance = this;
        for (var i = 0; i < AUDIO_SOURCE_POOL_COUNT; i++)
            audioPool.Enqueue(audioSourceControllerPrefab.Create(Node));
        IsMusicEnabled = IsMusicEnabled; // stores what was never chosen, and tells whoever listens
        IsSoundEnabled = IsSoundEnabled;
        Scenes.Keep(Node);
    }

    private static void Forget(AudioSourceController controller, object id, Dictionary<object, List<AudioSourceController>> from)
    {
        if (from.TryGetValue(id, out var controllers) && controllers.Remove(controller) && controllers.Count == 0)
            from.Remove(id);
    }

    private static void StopAll(List<AudioSourceController> controllers)
    {
        for (var i = controllers.Count - 1; i >= 0; i--) // each leaves the list
            controllers[i].Stop();
    }

    private void Begin(AudioSourceController controller, AudioUnit unit, object id)
    {
        controller.Play();
        var fadeIn = GetAudioAnimationInfo(unit).enableAudioAnimationInfo;
        var (from, to) = (unit.audioInfo.minVolume, unit.audioInfo.maxVolume);
        if (fadeIn.Duration > 0)
            fadeIn.Setup(Tweens.Value(controller, from, to, fadeIn.Duration, static (controller, volume) => controller.Volume = volume), id);
        else
            controller.Volume = to;
    }
}

namespace Game;

/// <summary>Plays sounds by their keys: so many at once, with fades, and as the player's two switches allow.</summary>
public sealed partial class SoundManager : Singleton<SoundManager>, IFrameStep
{
    /// <summary>Lets a registered sound without a clip play as silence, and says nothing about missing ones.</summary>
    public bool silenceNoSoundExceptions;
    public Dictionary<string, SoundConfig> soundConfigs = [];
    public ITemplate<AudioSourceWrapper> audioSourceWrapperPrefab = AudioSourceWrapper.Plain;

    /// <summary>Most sounds at once, over all and by key. One more ends the newest.</summary>
    public int maxSoundsCount = 10;
    public Dictionary<string, int> soundsLimiter = [];

    private readonly List<AudioSourceWrapper> activeSounds = [], soundsToRemove = [];
    private readonly Dictionary<string, List<AudioSourceWrapper>> activeSoundsByKey = [];

    public void AddSound(string key, Sound clip, bool replaceIfExists = false, int limiter = -1)
    {
        var config = new SoundConfig();
        config.Initialize(clip);
        AddSound(key, config, replaceIfExists, limiter);
    }

    public void AddSound(string key, SoundConfig? config, bool replaceIfExists = false, int limiter = -1)
    {
        if (config is null)
            return;
        if (replaceIfExists || !ContainsSound(key))
            soundConfigs[key] = config;
        if (limiter > 0)
            soundsLimiter[key] = limiter;
    }

    public bool ContainsSound(string key) => soundConfigs.ContainsKey(key);

    public AudioSourceWrapper? Play(string key, Action<AudioSourceWrapper>? finishPlayCallback = null) => Play(key, Node.Position, finishPlayCallback);

    public AudioSourceWrapper? Play(string key, Vector3 position, Action<AudioSourceWrapper>? finishPlayCallback = null)
    {
        var wrapper = CreateSound(key, position, finishPlayCallback);
        wrapper?.Play();
        return wrapper;
    }

    public AudioSourceWrapper? AddSoundAndPlay(string key, Sound clip, Action<AudioSourceWrapper>? finishPlayCallback = null)
    {
        AddSound(key, clip);
        return Play(key, finishPlayCallback);
    }

    /// <summary>The callback runs twice: at full volume, and when the sound is removed.</summary>
    public AudioSourceWrapper? PlaySoundWithFade(string key, float targetVolume, float duration, Action<AudioSourceWrapper>? finishPlayCallback = null)
    {
        if (CreateSound(key, Node.Position, finishPlayCallback) is not { } wrapper)
            return null;
        wrapper.Volume = 0;
        wrapper.Play();
        wrapper.Fade(targetVolume, duration, () => finishPlayCallback?.Invoke(wrapper));
        return wrapper;
    }

    public void StopSoundWithFade(AudioSourceWrapper? wrapper, float duration, Action? callbackSoundFinishFadeOut = null)
    {
        if (!wrapper.Exists())
            return;
        wrapper.Fade(0, duration, () =>
        {
            Stop(wrapper);
            callbackSoundFinishFadeOut?.Invoke();
        });
    }

    /// <summary>It is heard until the next frame. False when it plays no more.</summary>
    public bool Stop(AudioSourceWrapper? wrapper)
    {
        if (wrapper is null || !activeSounds.Contains(wrapper))
            return false;
        soundsToRemove.Add(wrapper);
        return true;
    }

    public void StopAll() => soundsToRemove.AddRange(activeSounds);

    void IFrameStep.FrameStep()
    {
        activeSounds.RemoveAll(static wrapper => !wrapper.Exists());
        foreach (var wrapper in activeSounds)
        {
            if (wrapper.IsDone)
                soundsToRemove.Add(wrapper);
        }
        for (var i = 0; i < soundsToRemove.Count; i++) // a callback may stop others
            Remove(soundsToRemove[i]);
        soundsToRemove.Clear();
    }

    private void Remove(AudioSourceWrapper wrapper)
    {
        if (!activeSounds.Remove(wrapper) || !wrapper.Exists())
            return;
        wrapper.FinishPlayCallback?.Invoke(wrapper);
        wrapper.Node.Destroy();
    }

    private AudioSourceWrapper? CreateSound(string key, Vector3 position, Action<AudioSourceWrapper>? finishPlayCallback)
    {
        CheckActiveSounds(key);
        if (!soundConfigs.TryGetValue(key, out var config))
        {
            if (!silenceNoSoundExceptions)
                CustomDebug.LogError($"Sound with key {key} not found");
            return null;
        }
        if (config.Clip is null && !silenceNoSoundExceptions)
        {
            CustomDebug.LogError($"SoundConfig with key {key} has no sound");
            return null;
        }
        var wrapper = audioSourceWrapperPrefab.Create(position, Quaternion.Identity, Node);
        wrapper.Initialize(config, finishPlayCallback);
        wrapper.IsMuted = !IsEnabledFor(wrapper.TypeOfSound);
        activeSounds.Add(wrapper);
        activeSoundsByKey[key].Add(wrapper);
        return wrapper;
    }

    /// <summary>Makes room for one more.</summary>
    private void CheckActiveSounds(string key)
    {
        if (activeSounds.Count >= maxSoundsCount && activeSounds.Count > 0)
            soundsToRemove.Add(activeSounds[^1]);
        if (!activeSoundsByKey.TryGetValue(key, out var sounds))
            activeSoundsByKey[key] = sounds = [];
        sounds.RemoveAll(static wrapper => !wrapper.Exists());
        if (!soundsLimiter.TryGetValue(key, out var limit) || sounds.Count < limit || sounds.Count == 0)
            return;
        soundsToRemove.Add(sounds[^1]);
        sounds.RemoveAt(sounds.Count - 1);
    }
}

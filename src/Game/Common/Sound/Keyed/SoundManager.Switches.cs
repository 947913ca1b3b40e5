namespace Game;

/// <summary>The player's two switches, and whoever wants silence or a pause for a reason of his own.</summary>
public sealed partial class SoundManager
{
    private bool isSoundEnabled = true, isMusicEnabled = true, isBlocked;

    public bool IsSoundEnabled
    {
        get => isSoundEnabled && !isBlocked;
        set
        {
            if (isSoundEnabled == value)
                return;
            isSoundEnabled = value;
            ApplySwitch(SoundType.Common);
            CommonPrefs.IsSoundEnabled = value;
        }
    }

    public bool IsMusicEnabled
    {
        get => isMusicEnabled && !isBlocked;
        set
        {
            if (isMusicEnabled == value)
                return;
            isMusicEnabled = value;
            ApplySwitch(SoundType.Music);
            CommonPrefs.IsMusicEnabled = value;
        }
    }

    public bool IsMutedGlobally
    {
        set
        {
            if (value)
            {
                MuteAll();
                return;
            }
            ApplySwitch(SoundType.Common);
            ApplySwitch(SoundType.Music);
        }
    }

    public void ToggleSoundAvailability(bool isEnabled) => IsSoundEnabled = isEnabled;

    public void SetBlocked(bool isBlocked, string? reason)
    {
        this.isBlocked = isBlocked;
        SetMutedAll(isBlocked, reason);
        TellMixer();
    }

    public void Pause(AudioSourceWrapper? wrapper, string? reason = null) => wrapper?.Pause(reason);

    public void PauseAll(string? reason = null) => activeSounds.ForEach(wrapper => wrapper.Pause(reason));

    public void Unpause(AudioSourceWrapper? wrapper, string? reason = null) => wrapper?.Unpause(reason);

    public void UnpauseAll(string? reason = null) => activeSounds.ForEach(wrapper => wrapper.Unpause(reason));

    public void Mute(AudioSourceWrapper? wrapper, string? reason = null) => wrapper?.Mute(reason);

    public void MuteAll(string? reason = null) => activeSounds.ForEach(wrapper => wrapper.Mute(reason));

    public void Unmute(AudioSourceWrapper? wrapper, string? reason = null) => wrapper?.Unmute(reason);

    public void UnmuteAll(string? reason = null) => activeSounds.ForEach(wrapper => wrapper.Unmute(reason));

    public void SetMuted(AudioSourceWrapper? wrapper, bool isMuted, string? reason = null)
    {
        if (isMuted)
            Mute(wrapper, reason);
        else
            Unmute(wrapper, reason);
    }

    public void SetMutedAll(bool isMuted, string? reason = null) => activeSounds.ForEach(wrapper => SetMuted(wrapper, isMuted, reason));

    internal bool IsEnabledFor(SoundType type) => type == SoundType.Music ? IsMusicEnabled : IsSoundEnabled;

    protected override void Wake()
    {
        IsSoundEnabled = CommonPrefs.IsSoundEnabled;
        IsMusicEnabled = CommonPrefs.IsMusicEnabled;
    }

    private void ApplySwitch(SoundType type)
    {
        foreach (var wrapper in activeSounds)
        {
            if (wrapper.TypeOfSound == type)
                SetMuted(wrapper, !IsEnabledFor(type));
        }
        TellMixer();
    }

    /// <summary>Shots, steps and blasts are played without a key and obey the same switches.</summary>
    private void TellMixer() => (Mixer.IsSoundOn, Mixer.IsMusicOn) = (IsSoundEnabled, IsMusicEnabled);
}

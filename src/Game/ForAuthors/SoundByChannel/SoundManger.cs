namespace Game;

/// <summary>
/// Plays one sound at a time on each of its two channels, and one for buttons. The game's own sounds are played by <see cref="SoundManager"/>.
/// </summary>
public sealed class SoundManger : Component
{
    public SoundInfo[] soundList = [];
    public required Speaker audioSource1, audioSource2, audioSourceButton;

    /// <summary>The channel of the last play. Delayed starts go by it too.</summary>
    private Speaker? audioSourceTemp;

    /// <summary>The one that woke last.</summary>
    public static SoundManger? Instance { get; private set; }

    public bool IsSoundOn { get; set; } = true;

    public void Play(GameSoundType gameSoundType)
    {
        if (FindSound(gameSoundType) is not { } info)
            return;
        var channel = info.isSecondChenal ? audioSource2 : audioSource1;
        channel.Loops = info.isLoop;
        channel.Sound = info.audioClip;
        PlayOn(channel, info);
    }

    /// <summary>Always the button channel's own clip.</summary>
    public void PlayButton()
    {
        if (FindSound(GameSoundType.ButtonPress) is { } info)
            PlayOn(audioSourceButton, info);
    }

    public void Stop(bool isSecondChenal) => (isSecondChenal ? audioSource2 : audioSource1).Stop();

    protected override void Wake() => Instance = this;

    protected override void Destroyed() => Tweens.Kill(this);

    /// <summary>Of several for one kind the last counts.</summary>
    private SoundInfo? FindSound(GameSoundType kind)
    {
        if (!IsSoundOn)
            return null;
        var found = Array.FindLast(soundList, info => info.soundType == kind);
        if (found is null)
            CustomDebug.LogError("No such sound");
        return found;
    }

    private void PlayOn(Speaker channel, SoundInfo info)
    {
        channel.Volume = info.DrawVolume();
        channel.Pitch = info.DrawPitch();
        audioSourceTemp = channel;
        Tweens.Delay(info.delay, this, static player => player.audioSourceTemp!.Play()).SetClock(TweenClock.Real).SetId(this);
    }
}

namespace Game;

/// <summary>One of the player's speakers: resting, or in use from the request until its sound has ended.</summary>
public sealed class AudioSourceController : Component, IFrameStep
{
    public const float DELAY_BEFORE_CHECK_PLAY_STATE = 0.2f;

    public static readonly Template<AudioSourceController> Plain = new("Sounds/AudioSourceController", static () =>
    {
        var speaker = new Speaker();
        return new Node { Components = { speaker, new AudioSourceController { audioSource = speaker } } };
    });

    public required Speaker audioSource;

    private float currentTime;
    private bool countTime;

    /// <summary>Whose sound it plays; null while it rests.</summary>
    public object? PlaingId { get; internal set; }

    /// <summary>Its place among the sounds of its id, −1 once they are being stopped.</summary>
    public int Index => PlaingId is { } id && AudioPlayer.Instance!.PlayingObjects.TryGetValue(id, out var playing) ? playing.IndexOf(this) : -1;

    /// <summary>Volume when its stop began.</summary>
    public float StartVolume { get; private set; }

    public float Volume
    {
        get => audioSource.Volume;
        set => audioSource.Volume = value;
    }

    public Sound? AudioClip => audioSource.Sound;

    public AudioUnit? AudioUnit
    {
        get => audioUnit;
        set
        {
            audioUnit = value;
            if (value is not null)
                Take(value, value.audioInfo);
        }
    }
    private AudioUnit? audioUnit;

    public void Play()
    {
        audioSource.Play();
        currentTime = 0;
        countTime = true;
    }

    public void Stop()
    {
        audioSource.Stop();
        audioSource.Sound = null;
        countTime = false;
        AudioPlayer.Instance!.StopPlayingAudioSourceController(this);
    }

    public void SaveVolume() => StartVolume = Volume;

    void IFrameStep.FrameStep()
    {
        if (!countTime)
            return;
        currentTime += Clock.FrameSeconds;
        if (currentTime > DELAY_BEFORE_CHECK_PLAY_STATE && !audioSource.IsPlaying)
            Stop();
    }

    private void Take(AudioUnit unit, AudioInfo info)
    {
        audioSource.Sound = unit.clip;
        audioSource.Volume = info.minVolume;
        audioSource.Loops = info.loop;
        audioSource.Pitch = info.isRandomPitch ? Dice.Looks.Between(info.randomPitchValue.minValue, info.randomPitchValue.maxValue) : info.pitch;
    }
}

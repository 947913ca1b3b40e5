namespace Game;

/// <summary>A sound, how it is played, and others that start with it.</summary>
public sealed class AudioUnit
{
    public InGameAudioType inGameAudioType;
    public string clipPath = "";
    public Sound? clip;
    public AudioUnit[] additionalClipsToPlay = [];
    public SoundGroup? audioMixerGroup;
    public AudioInfo audioInfo = new();

    public AudioUnit() { }

    public AudioUnit(InGameAudioType type, string clipPath, Sound? clip, AudioUnit[] additionalClipsToPlay, SoundGroup? audioMixerGroup, AudioInfo audioInfo)
    {
        inGameAudioType = type;
        this.clipPath = clipPath;
        this.clip = clip;
        this.additionalClipsToPlay = additionalClipsToPlay;
        this.audioMixerGroup = audioMixerGroup;
        this.audioInfo = audioInfo;
    }

    /// <summary>Shares the records of the other.</summary>
    public AudioUnit(AudioUnit other)
        : this(other.inGameAudioType, other.clipPath, other.clip, other.additionalClipsToPlay, other.audioMixerGroup, other.audioInfo) { }
}

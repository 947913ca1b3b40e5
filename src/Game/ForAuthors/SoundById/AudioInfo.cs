namespace Game;

public sealed class AudioInfo
{
    /// <summary>Seconds that must pass between two plays of one id.</summary>
    public float delayBetweenSameSounds;

    /// <summary>Seconds from the request to the start.</summary>
    public float delayToPlaySound;
    public float pitch = 1;
    public int priority = 128;

    /// <summary>Volumes before and after the fade-in.</summary>
    public float minVolume, maxVolume;
    public bool isRandomPitch;
    public MinMaxValue randomPitchValue = new(1, 1);
    public bool loop;

    /// <summary>Fades as this record says, and not as the player does by default.</summary>
    public bool isRewriteSoundAnimationInfo;
    public AudioAnimationInfos audioAnimationInfo = new();
}

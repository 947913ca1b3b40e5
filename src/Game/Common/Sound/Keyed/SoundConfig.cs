namespace Game;

/// <summary>How a registered sound is played.</summary>
public sealed class SoundConfig
{
    public Sound? Clip { get; set; }
    public SoundType TypeOfSound { get; init; }
    public bool Loop { get; init; }
    public float Volume { get; init; } = 1;
    public float Pitch { get; init; } = 1;
    public float StereoPan { get; init; }

    /// <summary>0 for a sound from everywhere, 1 for one from its place in the world.</summary>
    public float SpatialBlend { get; init; }

    /// <summary>Metres within which it is at full volume, and after which it becomes no softer.</summary>
    public float MinDistance { get; init; } = 1;
    public float MaxDistance { get; init; } = 500;

    /// <summary>Kept with the record. The mixer goes by the manners of the sound itself.</summary>
    public SoundGroup? OutputGroup { get; init; }
    public int Priority { get; init; } = 128;
    public float DopplerLevel { get; init; } = 1;
    public int Spread { get; init; }
    public RolloffMode RolloffMode { get; init; }

    public void Initialize(Sound clip) => Clip = clip;
}

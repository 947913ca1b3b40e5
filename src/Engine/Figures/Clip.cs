namespace Engine;

/// <summary>Shapes a pose that comes in at rest. The phase goes from 0 to 1.</summary>
public delegate void Shaping(float phase, ref Pose pose);

/// <summary>A named moment of a clip, as a share of its length. The <see cref="Animator"/> that plays it calls whoever is bound to the name.</summary>
public readonly record struct ClipEvent(float At, string Name, int Number = 0);

/// <summary>A movement: a small function from a phase to a pose, so it costs no data and mixes with any other.</summary>
public sealed record Clip(string Name, float Seconds, Shaping Shape)
{
    /// <summary>Begins anew at its end; else it rests in its last pose.</summary>
    public bool Loops { get; init; }

    /// <summary>Metres that one round covers. Such a clip follows the ground, not the clock, so that feet never slide.</summary>
    public float Stride { get; init; }

    /// <summary>In the order of their moments.</summary>
    public ClipEvent[] Events { get; init; } = [];
}

namespace Engine;

/// <summary>Everything that sets the mood of a scene: one sun, light from sky and ground, haze and the last grading. Colours as seen.</summary>
public sealed record Light
{
    /// <summary>Where the sun stands, seen from the ground.</summary>
    public Vector3 Sun { get; init; } = Vector3.Normalize(new Vector3(-0.62f, 1, -0.30f));
    public Vector3 SunColour { get; init; } = new(1.12f, 0.95f, 0.68f);

    /// <summary>Light on what looks up, and on what looks down.</summary>
    public Vector3 Sky { get; init; } = new(0.40f, 0.48f, 0.66f);
    public Vector3 Ground { get; init; } = new(0.30f, 0.25f, 0.20f);

    /// <summary>Light along the upper edges of things.</summary>
    public Vector3 Rim { get; init; } = new(0.55f, 0.50f, 0.42f);

    /// <summary>What far things fade into, and the colour where nothing stands.</summary>
    public Vector3 Haze { get; init; } = new(0.62f, 0.72f, 0.72f);

    public Vector3 ShadowTint { get; init; } = new(0.97f, 0.97f, 1.06f);
    public Vector3 LightTint { get; init; } = new(1.03f, 1.01f, 0.97f);
    public float Exposure { get; init; } = 0.98f;
}

namespace Engine;

/// <summary>How a subject is photographed. The camera comes as near as the whole of it allows.</summary>
public sealed record Shot(int Width, int Height)
{
    /// <summary>Degrees by which the subject is turned, seen from above; at 0 it looks at the viewer.</summary>
    public float Yaw { get; init; } = 25;

    /// <summary>Degrees by which the camera looks down.</summary>
    public float Pitch { get; init; } = 20;

    /// <summary>Angle of view, in degrees.</summary>
    public float Lens { get; init; } = 24;

    /// <summary>2 comes twice as near, so that a part of the subject fills the picture.</summary>
    public float Zoom { get; init; } = 1;

    /// <summary>The point that is in the middle: from 0, the foot of the subject, to 1, its top.</summary>
    public float Aim { get; init; } = 0.5f;
}

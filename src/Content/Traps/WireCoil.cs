namespace Content;

/// <summary>The barbs of a wire: they lie low until somebody is in them.</summary>
internal sealed class WireCoil : Component, IPoser
{
    private const float Low = 0.7f, High = 1.35f;

    /// <summary>From 0 to 1.</summary>
    public float Rise { get; set; }

    void IPoser.Pose(Span<Matrix4x4> bones) => bones[Traps.Coil] = Matrix4x4.CreateScale(1, float.Lerp(Low, High, Rise), float.Lerp(1, High, Rise));
}

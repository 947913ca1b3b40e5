namespace Engine;

/// <summary>A corner of a mesh and all that is painted there.</summary>
public struct Corner
{
    public Vector3 Position, Normal;
    public Paint Paint;

    /// <summary>The bone that it moves with, by its number.</summary>
    public byte Bone;

    /// <summary>Light that reaches it, from 0 in a deep crevice to 1 in the open. See <see cref="Occlusion"/>.</summary>
    public float Light;

    /// <summary>Which of the model's exchangeable paints it carries, by its number.</summary>
    public byte Part;

    /// <summary>Its place along bands that run over the surface, as on treads; 1 is one band. Null where there are none.</summary>
    public float? Band;

    /// <summary>Part of a shape too small to matter in a shadow.</summary>
    public bool IsTrifle;
}

namespace Engine;

/// <summary>A part of space along the axes. Four numbers a side, the last one unused: processors take them as one.</summary>
internal readonly struct Extent
{
    private readonly Vector4 min, max;

    private Extent(Vector4 min, Vector4 max) => (this.min, this.max) = (min, max);

    public Extent(Vector3 min, Vector3 max) : this(min.AsVector4(), max.AsVector4()) { }

    public Vector3 Min => min.AsVector3();
    public Vector3 Max => max.AsVector3();

    public static Extent Nowhere => new(new Vector3(float.MaxValue), new Vector3(float.MinValue));

    public static Extent Around(Vector3 centre, Vector3 reach) => new(centre - reach, centre + reach);

    public Extent Grown(float by) => new(Min - new Vector3(by), Max + new Vector3(by));

    public Extent Along(Vector3 way)
    {
        var whole = way.AsVector4();
        return new Extent(Vector4.MinNative(min, min + whole), Vector4.MaxNative(max, max + whole));
    }

    public Extent With(in Extent other) => new(Vector4.MinNative(min, other.min), Vector4.MaxNative(max, other.max));

    public bool Holds(in Extent other) => Vector4.LessThanOrEqualAll(min, other.min) && Vector4.GreaterThanOrEqualAll(max, other.max);

    public bool Meets(in Extent other) => Vector4.LessThanOrEqualAll(min, other.max) && Vector4.LessThanOrEqualAll(other.min, max);

    /// <summary>By a ball that flies along a way, which is given as one by its length along each axis.</summary>
    public bool IsPassed(in Vector3 from, in Vector3 perMetre, float radius)
    {
        Vector4 start = from.AsVector4(), per = perMetre.AsVector4(), thick = new Vector3(radius).AsVector4();
        Vector4 one = (min - thick - start) * per, other = (max + thick - start) * per;
        Vector4 enters = Vector4.MinNative(one, other), leaves = Vector4.MaxNative(one, other);
        var enter = float.MaxNative(float.MaxNative(enters.X, enters.Y), float.MaxNative(enters.Z, 0));
        var leave = float.MinNative(float.MinNative(leaves.X, leaves.Y), float.MinNative(leaves.Z, 1));
        return enter <= leave;
    }
}

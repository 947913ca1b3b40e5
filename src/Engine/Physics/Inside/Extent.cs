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
}

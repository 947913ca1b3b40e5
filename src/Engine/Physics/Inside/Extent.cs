namespace Engine;

/// <summary>A part of space along the axes.</summary>
internal struct Extent(Vector3 min, Vector3 max)
{
    public Vector3 Min = min, Max = max;

    public static Extent Nowhere => new(new Vector3(float.MaxValue), new Vector3(float.MinValue));

    public static Extent Around(Vector3 centre, Vector3 reach) => new(centre - reach, centre + reach);

    public readonly Extent Grown(float by) => new(Min - new Vector3(by), Max + new Vector3(by));

    public readonly Extent Along(Vector3 way) => new(Vector3.Min(Min, Min + way), Vector3.Max(Max, Max + way));

    public readonly Extent With(in Extent other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    public readonly bool Holds(in Extent other) =>
        Vector3.Min(Min, other.Min) == Min && Vector3.Max(Max, other.Max) == Max;

    public readonly bool Meets(in Extent other) =>
        Min.X <= other.Max.X && other.Min.X <= Max.X && Min.Z <= other.Max.Z && other.Min.Z <= Max.Z && Min.Y <= other.Max.Y && other.Min.Y <= Max.Y;
}

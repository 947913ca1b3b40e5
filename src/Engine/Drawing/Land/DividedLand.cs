using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A land whose triangles are sorted by the squares in which they begin. A picture shows few of these.</summary>
internal sealed class DividedLand
{
    private const float Side = 6; // metres

    /// <param name="lowest">triangles that lie wholly below this height are left out</param>
    public DividedLand(MeshData land, float lowest = float.MinValue)
    {
        var indices = new List<int>(land.Indices.Length);
        var plots = new List<Plot>();
        var triangles = land.Indices.Chunk(3).Where(corners => Array.Exists(corners, corner => land.Vertices[corner].Position.Y >= lowest));
        foreach (var square in triangles.GroupBy(corners => Square(land.Vertices[corners[0]].Position)))
        {
            var first = indices.Count;
            foreach (var corners in square)
                indices.AddRange(corners);
            plots.Add(Bound(land, first, CollectionsMarshal.AsSpan(indices)[first..]));
        }
        Mesh = new MeshData(land.Vertices, [.. indices], land.ShadowIndexCount);
        Plots = [.. plots];
    }

    /// <summary>A run of triangles, and a ball round them.</summary>
    public readonly record struct Plot(int FirstIndex, int Count, Vector3 Middle, float Radius);

    public MeshData Mesh { get; }
    public Plot[] Plots { get; }

    private static (int, int) Square(Vector3 point) => ((int)MathF.Floor(point.X / Side), (int)MathF.Floor(point.Z / Side));

    private static Plot Bound(MeshData land, int first, ReadOnlySpan<int> indices)
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var index in indices)
        {
            low = Vector3.Min(low, land.Vertices[index].Position);
            high = Vector3.Max(high, land.Vertices[index].Position);
        }
        return new Plot(first, indices.Length, (low + high) / 2, (high - low).Length() / 2);
    }
}

using System.Runtime.InteropServices;

namespace Content;

internal static class Covering
{
    /// <summary>Lays snow, sand or moss on whatever looks up.</summary>
    public static MeshBuilder Covered(this MeshBuilder mesh, Paint cover, float amount = 0.95f)
    {
        foreach (ref var corner in CollectionsMarshal.AsSpan(mesh.Corners))
        {
            var share = Math.Clamp((corner.Normal.Y - 0.50f) * 4, 0, 1) * amount;
            corner.Paint = corner.Paint with { Rgb = Vector3.Lerp(corner.Paint.Rgb, cover.Rgb, share) };
        }
        return mesh;
    }
}

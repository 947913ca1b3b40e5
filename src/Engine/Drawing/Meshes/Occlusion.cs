using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Soft shade in the crevices of a mesh, kept at its corners: short rays walk through a coarse grid of the mesh itself.</summary>
public static class Occlusion
{
    private const int Cells = 44, RayCount = 40, Reach = 11;
    private static readonly Vector3[] rays = SpreadRays();

    /// <summary>
    /// Fine, in metres, first cuts longer edges: shade lives at corners only, so wide roofs and walls need corners in their middle.
    /// Off the ground, nothing below darkens the underside.
    /// </summary>
    public static MeshBuilder Shade(this MeshBuilder mesh, bool onGround = true, float strength = 0.85f, float fine = float.MaxValue)
    {
        for (var pass = 0; pass < 4 && mesh.Split(fine); pass++) { }
        var grid = new Grid(mesh);
        Parallel.For(0, mesh.Corners.Count, index =>
        {
            ref var corner = ref CollectionsMarshal.AsSpan(mesh.Corners)[index];
            corner.Light = 1 - strength * grid.Blocked(corner.Position, corner.Normal, onGround);
        });
        return mesh;
    }

    private static Vector3[] SpreadRays()
    {
        var spread = new Vector3[RayCount];
        for (var i = 0; i < RayCount; i++)
        {
            var height = 1 - 2 * (i + 0.5f) / RayCount;
            var radius = MathF.Sqrt(1 - height * height);
            var (sine, cosine) = MathF.SinCos(i * 2.39996f);
            spread[i] = new Vector3(radius * cosine, height, radius * sine);
        }
        return spread;
    }

    private sealed class Grid
    {
        private readonly Vector3 low, high;
        private readonly float cell;
        private readonly int rows, layers;
        private readonly bool[] isSolid;

        public Grid(MeshBuilder mesh)
        {
            (low, high) = mesh.Bounds;
            var span = high - low;
            cell = MathF.Max(MathF.Max(span.X, span.Y), span.Z) / Cells;
            rows = (int)(span.Y / cell) + 3;
            layers = (int)(span.Z / cell) + 3;
            isSolid = new bool[((int)(span.X / cell) + 3) * rows * layers];
            for (var i = 0; i < mesh.Triangles.Count; i += 3)
                Fill(At(i), At(i + 1), At(i + 2));

            Vector3 At(int index) => mesh.Corners[mesh.Triangles[index]].Position;
        }

        /// <summary>From 0 in the open to 1 in a hole.</summary>
        public float Blocked(Vector3 position, Vector3 normal, bool onGround)
        {
            float blocked = 0, total = 0;
            foreach (var ray in rays)
            {
                var weight = Vector3.Dot(ray, normal);
                if (weight < 0.1f)
                    continue;
                total += weight;
                var point = position + normal * cell * 1.7f;
                for (var step = 0; step < Reach; step++, point += ray * cell)
                {
                    if (!IsSolid(point) && !(onGround && point.Y < 0))
                        continue;
                    blocked += weight * (1 - step / (float)Reach);
                    break;
                }
            }
            return blocked / total;
        }

        private void Fill(Vector3 a, Vector3 b, Vector3 c)
        {
            var steps = 1 + (int)(MathF.Max((b - a).Length(), (c - a).Length()) / cell * 1.5f);
            for (var u = 0; u <= steps; u++)
            {
                for (var v = 0; v <= steps - u; v++)
                    isSolid[Index(a + (b - a) * u / steps + (c - a) * v / steps)] = true;
            }
        }

        private bool IsSolid(Vector3 point) =>
            point.X > low.X && point.Y > low.Y && point.Z > low.Z && point.X < high.X && point.Y < high.Y && point.Z < high.Z && isSolid[Index(point)];

        private int Index(Vector3 point)
        {
            var place = (point - low) / cell;
            return ((int)place.X * rows + (int)place.Y) * layers + (int)place.Z;
        }
    }
}

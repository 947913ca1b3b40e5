namespace Engine;

/// <summary>Shapes that go round an axis or along a path.</summary>
public sealed partial class MeshBuilder
{
    /// <summary>Spins a profile of (radius, height) points, listed from bottom to top, around the upright axis.</summary>
    public MeshBuilder Lathe(Vector3 at, ReadOnlySpan<(float Radius, float Height)> profile, int sides = 12, float bevel = 0.03f, Vector3 turn = default)
    {
        var ring = Bevelled(profile, bevel);
        Begin();
        for (var side = 0; side <= sides; side++)
        {
            var (sine, cosine) = MathF.SinCos(side * MathF.Tau / sides);
            foreach (var (point, normal) in ring)
                Point(new Vector3(point.X * cosine, point.Y, point.X * sine), new Vector3(normal.X * cosine, normal.Y, normal.X * sine));
        }
        Grid(0, sides + 1, ring.Count);
        return End(at, turn);
    }

    /// <summary>An upright cylinder standing on its foot point; top is the upper radius.</summary>
    public MeshBuilder Drum(Vector3 at, float radius, float height, float? top = null, int sides = 12, float bevel = 0.03f, Vector3 turn = default) =>
        Lathe(at, [(0, 0), (radius, 0), (top ?? radius, height), (0, height)], sides, bevel, turn);

    /// <summary>A cylinder between two points: barrels, pipes, axles. End is the radius at the second one.</summary>
    public MeshBuilder Rod(Vector3 from, Vector3 to, float radius, float? end = null, int sides = 10, float bevel = 0.02f)
    {
        var along = to - from;
        using (Place(Upright(along) * Matrix4x4.CreateTranslation(from)))
            return Drum(Vector3.Zero, radius, along.Length(), end, sides, bevel);
    }

    /// <summary>A rod with round ends, which reach beyond its points: arms, legs, tails. Two that share a point and a radius bend without a gap.</summary>
    public MeshBuilder Capsule(Vector3 from, Vector3 to, float radius, float? end = null, int sides = 12)
    {
        const int Steps = 3;
        var along = to - from;
        var last = end ?? radius;
        Span<(float Radius, float Height)> profile = stackalloc (float, float)[2 * (Steps + 1)];
        for (var i = 0; i <= Steps; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / 2 / Steps);
            profile[i] = (radius * sine, -radius * cosine);
            profile[^(i + 1)] = (last * sine, along.Length() + last * cosine);
        }
        using (Place(Upright(along) * Matrix4x4.CreateTranslation(from)))
            return Lathe(Vector3.Zero, profile, sides);
    }

    /// <summary>A round hose through the given points; end is the share of the radius that is left at the last one.</summary>
    public MeshBuilder Tube(ReadOnlySpan<Vector3> path, float radius, int sides = 8, float end = 1)
    {
        Begin();
        var start = path[1] - path[0];
        var side = Vector3.Cross(start, MathF.Abs(start.X) > 0.9f * start.Length() ? Vector3.UnitY : Vector3.UnitX);
        for (var i = 0; i < path.Length; i++)
        {
            var along = Vector3.Normalize(path[Math.Min(i + 1, path.Length - 1)] - path[Math.Max(i - 1, 0)]);
            side = Vector3.Normalize(side - along * Vector3.Dot(side, along));
            var other = Vector3.Cross(along, side);
            var thick = radius * float.Lerp(1, end, i / (path.Length - 1f));
            for (var step = 0; step <= sides; step++)
            {
                var (sine, cosine) = MathF.SinCos(step * MathF.Tau / sides);
                var normal = side * cosine + other * sine;
                Point(path[i] + normal * thick, normal);
            }
        }
        Grid(0, path.Length, sides + 1);
        return End();
    }

    /// <summary>Turns the upright axis towards a direction.</summary>
    private static Matrix4x4 Upright(Vector3 along)
    {
        var y = Vector3.Normalize(along);
        var x = Vector3.Normalize(Vector3.Cross(y, MathF.Abs(y.Z) > 0.9f ? Vector3.UnitX : Vector3.UnitZ));
        var z = Vector3.Cross(x, y);
        return new Matrix4x4(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1);
    }

    /// <summary>Cuts the sharp corners of a profile: flat parts keep flat normals, and only the cut is shaded round.</summary>
    private static List<(Vector2 Point, Vector2 Normal)> Bevelled(ReadOnlySpan<(float Radius, float Height)> profile, float bevel)
    {
        var ring = new List<(Vector2, Vector2)>(profile.Length * 2);
        for (var i = 0; i < profile.Length; i++)
        {
            var here = At(profile, i);
            if (i == 0 || i == profile.Length - 1)
            {
                ring.Add((here, i == 0 ? Side(here, At(profile, 1)) : Side(At(profile, i - 1), here)));
                continue;
            }
            Vector2 last = At(profile, i - 1), next = At(profile, i + 1), before = Side(last, here), after = Side(here, next);
            if (Vector2.Dot(before, after) > 0.7f)
            {
                ring.Add((here, Vector2.Normalize(before + after)));
                continue;
            }
            ring.Add((here + Towards(here, last), before));
            ring.Add((here + Towards(here, next), after));
        }
        return ring;

        static Vector2 At(ReadOnlySpan<(float Radius, float Height)> profile, int index) => new(profile[index].Radius, profile[index].Height);
        static Vector2 Side(Vector2 from, Vector2 to) => Vector2.Normalize(new Vector2(to.Y - from.Y, from.X - to.X));
        Vector2 Towards(Vector2 from, Vector2 to) => (to - from) * MathF.Min(bevel / (to - from).Length(), 0.45f);
    }
}

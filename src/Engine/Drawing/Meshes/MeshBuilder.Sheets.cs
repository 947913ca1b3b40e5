namespace Engine;

/// <summary>Flat things: boards cut to an outline, and cloth.</summary>
public sealed partial class MeshBuilder
{
    /// <summary>A flat outline given a thickness (along z) with bevelled rims: stars, fins, blades, signs.</summary>
    public MeshBuilder Slab(Vector3 at, ReadOnlySpan<Vector2> outline, float thick, float bevel = 0.02f, Vector3 turn = default)
    {
        var middle = Vector2.Zero;
        foreach (var point in outline)
            middle += point / outline.Length;
        Begin();
        var half = thick / 2;
        for (var i = 0; i < outline.Length; i++)
        {
            Vector2 a = outline[i], b = outline[(i + 1) % outline.Length];
            var outward = Vector2.Normalize(new Vector2(b.Y - a.Y, a.X - b.X));
            if (Vector2.Dot(outward, (a + b) / 2 - middle) < 0)
                outward = -outward;
            Vector2 innerA = Inset(a), innerB = Inset(b);
            var (side, first) = (new Vector3(outward, 0), i * 10);
            Point(new Vector3(middle, half), Vector3.UnitZ);
            Point(new Vector3(innerA, half), Vector3.UnitZ);
            Point(new Vector3(innerB, half), Vector3.UnitZ);
            Point(new Vector3(a, half - bevel), side);
            Point(new Vector3(b, half - bevel), side);
            Point(new Vector3(a, bevel - half), side);
            Point(new Vector3(b, bevel - half), side);
            Point(new Vector3(innerA, -half), -Vector3.UnitZ);
            Point(new Vector3(innerB, -half), -Vector3.UnitZ);
            Point(new Vector3(middle, -half), -Vector3.UnitZ);
            Face(first, first + 1, first + 2);
            Quad(first + 1, first + 3, first + 4, first + 2);
            Quad(first + 3, first + 5, first + 6, first + 4);
            Quad(first + 5, first + 7, first + 8, first + 6);
            Face(first + 7, first + 9, first + 8);
        }
        return End(at, turn);

        Vector2 Inset(Vector2 point) => point + Vector2.Normalize(middle - point) * MathF.Min(bevel, (middle - point).Length() / 2);
    }

    /// <summary>With five tips.</summary>
    public static Vector2[] Star(float radius)
    {
        var outline = new Vector2[10];
        for (var i = 0; i < outline.Length; i++)
            outline[i] = OnCircle(i * MathF.PI / 5, i % 2 == 0 ? radius : radius / 2);
        return outline;
    }

    public static Vector2[] Disc(float radius, int sides)
    {
        var outline = new Vector2[sides];
        for (var i = 0; i < sides; i++)
            outline[i] = OnCircle((i + 0.5f) * MathF.Tau / sides, radius);
        return outline;
    }

    /// <summary>A two-sided cloth from a function of two shares, each from 0 to 1: flags, canopies, tarpaulins.</summary>
    public MeshBuilder Cloth(int columns, int rows, Func<float, float, Vector3> at)
    {
        const float Near = 0.01f;
        for (var side = -1; side <= 1; side += 2)
        {
            Begin();
            for (var i = 0; i <= columns; i++)
            {
                for (var j = 0; j <= rows; j++)
                {
                    float u = i / (float)columns, v = j / (float)rows;
                    var across = Vector3.Cross(at(u + Near, v) - at(u - Near, v), at(u, v + Near) - at(u, v - Near));
                    var normal = (across.LengthSquared() < 1e-12f ? Vector3.UnitY : Vector3.Normalize(across)) * side;
                    Point(at(u, v) + normal * 0.006f, normal);
                }
            }
            Grid(0, columns + 1, rows + 1);
            End();
        }
        return this;
    }

    private static Vector2 OnCircle(float angle, float radius) => new(MathF.Sin(angle) * radius, MathF.Cos(angle) * radius);
}

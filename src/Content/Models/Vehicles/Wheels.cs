using static Content.Paints;

namespace Content;

/// <summary>What all vehicles roll on.</summary>
internal static class Wheels
{
    /// <summary>A fat tyre with knobs, its axle along x.</summary>
    public static void Tyre(MeshBuilder m, Vector3 at, float radius, float width, Paint hub)
    {
        var half = width / 2;
        using (m.Place(at, roll: -90))
        {
            m.Use(Rubber).Drum(new(0, -half, 0), radius, width, sides: 16, bevel: 0.07f)
                .Use(hub).Drum(new(0, -half - 0.015f, 0), radius * 0.55f, width + 0.03f, sides: 10, bevel: 0.02f).Use(IronDark).Drum(new(0, -half - 0.03f, 0), radius * 0.2f, width + 0.06f, sides: 8, bevel: 0.01f);
        }
        if (m.IsCoarse)
            return;
        for (var i = 0; i < 9; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 9);
            m.Use(Rubber.Light(0.12f)).Box(at + new Vector3(0, sine * radius, cosine * radius), new(width * 0.92f, 0.07f, 0.12f), 0.02f, turn: new(90 - i * 40, 0, 0));
        }
    }

    /// <summary>One tread round its wheels, from the ground up. Its plates run when the vehicle does.</summary>
    public static void Tread(MeshBuilder m, float x, float length, float height, float width, float plate, Paint hub)
    {
        var (radius, straight) = (height / 2, length / 2 - height / 2);
        m.Use(Rubber);
        Belt(m, x, radius, straight, width);
        m.Banded(point => Around(point, radius, straight) / plate);
        var count = Math.Max(3, (int)(length / (height * 0.85f)));
        for (var i = 0; i < count; i++)
        {
            var z = float.Lerp(-straight, straight, i / (count - 1f));
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                m.Use(hub).Drum(new(x + side * (width / 2 - 0.02f), radius * 0.98f, z), radius * 0.62f, 0.07f, sides: 12, bevel: 0.02f, turn: new(0, 0, -side * 90));
        }
    }

    private static void Belt(MeshBuilder m, float x, float radius, float straight, float width)
    {
        const int Steps = 6;
        var path = new List<Vector2>();
        for (var i = 0; i <= Steps; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / Steps);
            path.Add(new Vector2(straight + sine * radius, radius + cosine * radius));
        }
        for (var i = 0; i <= Steps; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / Steps);
            path.Add(new Vector2(-straight - sine * radius, radius - cosine * radius));
        }
        m.Slab(new(x, 0, 0), [.. path], width, 0.04f, new(0, -90, 0));
    }

    /// <summary>Metres along the belt to the place nearest a point.</summary>
    private static float Around(Vector3 point, float radius, float straight)
    {
        if (MathF.Abs(point.Z) <= straight)
            return point.Y > radius ? point.Z : 2 * straight + MathF.PI * radius - point.Z;
        var end = MathF.CopySign(straight, point.Z);
        var angle = MathF.Atan2(MathF.Abs(point.Z) - straight, point.Y - radius);
        return end > 0 ? straight + angle * radius : -straight - angle * radius;
    }
}

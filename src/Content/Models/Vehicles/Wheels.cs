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
                .Use(hub).Drum(new(0, -half - 0.015f, 0), radius * 0.55f, width + 0.03f, sides: 10, bevel: 0.02f)
                .Use(IronDark).Drum(new(0, -half - 0.03f, 0), radius * 0.2f, width + 0.06f, sides: 8, bevel: 0.01f);
        }
        for (var i = 0; i < 9; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 9);
            m.Use(Rubber.Light(0.12f))
                .Box(at + new Vector3(0, sine * radius, cosine * radius), new(width * 0.92f, 0.07f, 0.12f), 0.02f, turn: new(90 - i * 40, 0, 0));
        }
    }

    /// <summary>One tread round its wheels, from the ground up. Its plates run when the vehicle does.</summary>
    public static void Tread(MeshBuilder m, float x, float length, float height, float width, float plate, Paint hub)
    {
        var radius = height / 2;
        var straight = length / 2 - height / 2;
        var round = 4 * straight + MathF.Tau * radius;
        m.Use(Rubber).Slab(new(x, radius, 0), Outline(radius - 0.03f, straight), width - 0.06f, 0.04f, new(0, -90, 0))
            .Use(Rubber.Light(0.36f)).Cloth(36, 1, (u, v) => Along((u - 0.5f) * round, radius, straight) + new Vector3(x + (v - 0.5f) * width, 0, 0))
            .Banded(point => Around(point, radius, straight) / plate);
        var count = Math.Max(3, (int)(length / (height * 0.85f)));
        for (var i = 0; i < count; i++)
        {
            var z = float.Lerp(-straight, straight, i / (count - 1f));
            foreach (var side in Both.Sides)
            {
                m.Use(hub)
                    .Drum(new(x + side * (width / 2 - 0.02f), radius * 0.98f, z), radius * 0.62f, 0.07f, sides: 12, bevel: 0.02f, turn: new(0, 0, -side * 90));
            }
        }
    }

    private static Vector2[] Outline(float radius, float straight)
    {
        const int Steps = 6;
        var outline = new Vector2[2 * (Steps + 1)];
        for (var i = 0; i <= Steps; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / Steps);
            outline[i] = new(straight + sine * radius, cosine * radius);
            outline[Steps + 1 + i] = -outline[i];
        }
        return outline;
    }

    /// <summary>The place so many metres along the belt, from the middle of its upper side to the front and round.</summary>
    private static Vector3 Along(float metres, float radius, float straight)
    {
        var (way, side) = (MathF.Abs(metres), MathF.Sign(metres));
        if (way <= straight)
            return new(0, 2 * radius, metres);
        var (sine, cosine) = MathF.SinCos((way - straight) / radius);
        return way <= straight + MathF.PI * radius
            ? new(0, radius + cosine * radius, side * (straight + sine * radius))
            : new(0, 0, side * (2 * straight + MathF.PI * radius - way));
    }

    /// <summary>The metres along the belt that lead to a place on it.</summary>
    private static float Around(Vector3 place, float radius, float straight)
    {
        var ahead = MathF.Abs(place.Z);
        var side = place.Z < 0 ? -1 : 1;
        if (ahead > straight)
            return side * (straight + radius * MathF.Atan2(ahead - straight, place.Y - radius));
        return place.Y > radius ? place.Z : side * (2 * straight + MathF.PI * radius - ahead);
    }
}

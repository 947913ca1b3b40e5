using static Content.Paints;

namespace Content;

public static partial class Landmarks
{
    /// <summary>Snow on its roof, light in its windows, and somebody has made a fire.</summary>
    public static readonly Template<Node> LogCabin = Landmark.Of("LogCabin", new(3.2f, 3, 3), ShapeLogCabin,
        static () => [FireEffects.WhiteSmoke.Alive(new Vector3(-0.95f, 3.4f, -0.6f))]);

    private static void ShapeLogCabin(MeshBuilder m)
    {
        Paint snow = 0xF4F8FF, log = 0x9A6440;
        m.Gradient = (0.86f, 1.05f);
        for (var row = 0; row < 6; row++)
        {
            var height = 0.18f + row * 0.30f;
            foreach (var side in Both.Sides)
            {
                m.Use(row % 2 == 0 ? log : log.Light(0.07f))
                    .Rod(new Vector3(-1.65f, height, side * 1.25f), new Vector3(1.65f, height, side * 1.25f), 0.165f, sides: 9)
                    .Rod(new Vector3(side * 1.4f, height + 0.15f, -1.5f), new Vector3(side * 1.4f, height + 0.15f, 1.5f), 0.165f, sides: 9);
            }
        }
        m.Use(log.Dark(0.1f)).Slab(new Vector3(0, 1.9f, 0), [new(-1.45f, 0), new(1.45f, 0), new(0, 1.1f)], 2.7f, 0.03f);
        foreach (var side in Both.Sides)
        {
            m.Use(WoodDark).Box(new Vector3(side * 0.84f, 2.46f, 0), new Vector3(2.15f, 0.12f, 3.4f), 0.04f, turn: new Vector3(0, 0, -side * 37))
                .Use(snow).Box(new Vector3(side * 0.82f, 2.62f, 0), new Vector3(2.1f, 0.26f, 3.5f), 0.12f, smooth: 2, turn: new Vector3(0, 0, -side * 37))
                .Use(WoodDark).Box(new Vector3(side * 0.92f, 1.1f, 1.40f), new Vector3(0.62f, 0.6f, 0.12f), 0.04f)
                .Use(Gold.Light(0.3f).Lit(0.8f)).Box(new Vector3(side * 0.92f, 1.1f, 1.45f), new Vector3(0.46f, 0.44f, 0.08f), 0.02f)
                .Use(WoodDark).Box(new Vector3(side * 0.92f, 1.1f, 1.49f), new Vector3(0.05f, 0.46f, 0.05f), 0.01f);
        }
        m.Use(WoodDark).Box(new Vector3(0, 0.8f, 1.42f), new Vector3(0.75f, 1.4f, 0.12f), 0.05f)
            .Use(Red.Dark(0.15f)).Box(new Vector3(0, 0.78f, 1.47f), new Vector3(0.58f, 1.25f, 0.08f), 0.04f)
            .Use(Gold).Ball(new Vector3(0.18f, 0.75f, 1.54f), 0.045f, 1)
            .Use(0x8C8790).Box(new Vector3(-0.95f, 2.9f, -0.6f), new Vector3(0.5f, 1.5f, 0.5f), 0.06f)
            .Use(snow).Box(new Vector3(-0.95f, 3.66f, -0.6f), new Vector3(0.58f, 0.14f, 0.58f), 0.05f)
            .Ball(new Vector3(1.9f, 0.05f, 1.1f), new Vector3(0.8f, 0.4f, 0.7f)).Ball(new Vector3(-1.8f, 0.05f, -0.9f), new Vector3(0.7f, 0.45f, 0.9f));
        for (var i = 0; i < 6; i++)
        {
            m.Use(i % 2 == 0 ? log.Light(0.15f) : log)
                .Rod(new Vector3(1.75f + i % 3 * 0.26f, 0.15f + i / 3 * 0.24f, -1.1f), new Vector3(1.75f + i % 3 * 0.26f, 0.15f + i / 3 * 0.24f, 0.2f), 0.13f,
                sides: 8);
        }
        m.Shade(fine: 0.8f);
    }
}

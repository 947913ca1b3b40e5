using static Content.Paints;

namespace Content;

public static partial class Landmarks
{
    /// <summary>A cargo plane that came down long ago.</summary>
    public static readonly Template<Node> CrashedPlane = Landmark.Of("CrashedPlane", new(2, 2, 6), ShapeCrashedPlane,
        static () => [FireEffects.BlackSmoke.Alive(new Vector3(1.7f, 1.5f, 1))]);

    private static void ShapeCrashedPlane(MeshBuilder m)
    {
        Paint skin = ((Paint)0xB9452F).Shiny(0.35f);
        using (m.Place(new Vector3(0, 0.55f, 0), 0, 7, 10))
        {
            m.Use(skin).Rod(new Vector3(0, 0.5f, -2.9f), new Vector3(0, 0.55f, 1.7f), 0.55f, 0.95f, 14)
                .Rod(new Vector3(0, 0.55f, 1.68f), new Vector3(0, 0.4f, 2.75f), 0.95f, 0.45f, 14)
                .Use(White).Rod(new Vector3(0, 0.54f, 0.6f), new Vector3(0, 0.55f, 0.95f), 0.90f, 0.92f, 14)
                .Use(((Paint)0x5E86A8).Shiny(0.9f)).Box(new Vector3(0, 1.15f, 1.75f), new Vector3(0.95f, 0.42f, 0.62f), 0.14f, turn: new Vector3(18, 0, 0))
                .Use(skin.Dark(0.08f)).Box(new Vector3(2.3f, 0.85f, 0.5f), new Vector3(3.6f, 0.16f, 1.25f), 0.07f, turn: new Vector3(0, -8, 5))
                .Box(new Vector3(-1.5f, 0.8f, 0.5f), new Vector3(2.0f, 0.16f, 1.25f), 0.07f, turn: new Vector3(0, 6, -14))
                .Use(White).Box(new Vector3(3.5f, 0.98f, 0.32f), new Vector3(0.7f, 0.17f, 1.2f), 0.06f, turn: new Vector3(0, -8, 5))
                .Use(skin).Box(new Vector3(0, 1.35f, -2.6f), new Vector3(0.14f, 1.5f, 0.9f), 0.06f, 0.7f, turn: new Vector3(-16, 0, 0))
                .Box(new Vector3(0, 0.75f, -2.7f), new Vector3(2.6f, 0.12f, 0.75f), 0.05f)
                .Use(Iron).Rod(new Vector3(1.6f, 0.82f, 0.9f), new Vector3(1.6f, 0.78f, 1.6f), 0.3f, 0.26f, 12)
                .Box(new Vector3(1.6f, 0.8f, 1.68f), new Vector3(0.14f, 1.5f, 0.05f), 0.02f, turn: new Vector3(0, 0, 35));
            for (var i = 0; i < 4; i++)
                m.Use(((Paint)0x5E86A8).Shiny(0.8f)).Ball(new Vector3(0.83f - i * 0.05f, 0.78f, 0.2f - i * 0.6f), new Vector3(0.10f, 0.15f, 0.15f), 1);
        }
        m.Covered(0xF6FAFF, 0.75f).Use(skin.Dark(0.08f))
            .Box(new Vector3(-3.1f, 0.16f, -1.2f), new Vector3(1.8f, 0.14f, 1.1f), 0.06f, turn: new Vector3(5, 40, 12))
            .Use(0xF6FAFF).Ball(new Vector3(0, 0, 2.9f), new Vector3(1.7f, 0.6f, 0.9f), 3).Ball(new Vector3(-1, -0.1f, -1.4f), new Vector3(1.2f, 0.5f, 1.4f))
            .Shade(fine: 0.8f);
    }
}

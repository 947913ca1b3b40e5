using static Content.Paints;

namespace Content;

/// <summary>The enemy's wall round the yard behind a gate. The land shuts it off at the back.</summary>
public static class Stockade
{
    private const float Length = 2.25f, Height = 2.1f, FirstBesideGate = 3.4f, Side = 4.5f;
    private const int Depth = 4;

    private static readonly Template<Node> piece = Prop.Of("Stockade", new(Length, Height + 0.3f, 0.5f), new Model("Props/Stockade", ShapePiece),
        Layer.Obstacle);

    private static void ShapePiece(MeshBuilder m)
    {
        for (var i = 0; i < 5; i++)
        {
            var x = (i - 2) * 0.41f;
            var tall = Height - 0.12f * (i % 2);
            m.Use(i % 2 == 0 ? WoodDark : WoodDark.Light(0.08f)).Box(new(x, tall / 2, 0), new Vector3(0.40f, tall, 0.22f), 0.05f)
                .Lathe(new(x, tall - 0.02f, 0), [(0.26f, 0), (0, 0.30f)], 4, 0.02f, new(0, 45, 0));
        }
        foreach (var height in (ReadOnlySpan<float>)[0.55f, 1.5f])
            m.Use(Iron).Box(new(0, height, -0.10f), new Vector3(Length, 0.15f, 0.12f), 0.03f);
        m.Use(Concrete.Dark(0.1f)).Box(new(Length / 2, 1.1f, 0), new Vector3(0.46f, 2.2f, 0.46f), 0.08f, 0.94f, 2)
            .Use(Red.Shiny(0.4f)).Lathe(new(Length / 2, 2.18f, 0), [(0.38f, 0), (0.38f, 0.08f), (0, 0.40f)], 4, 0.03f, new(0, 45, 0));
        m.Shade(fine: 0.6f);
    }

    public static IEnumerable<Thing> Round(Gate gate)
    {
        foreach (var side in (int[])[-1, 1])
        {
            yield return Piece(side * FirstBesideGate, 0, side < 0 ? 180 : 0);
            for (var i = 0; i < Depth; i++)
                yield return Piece(side * Side, (i + 0.5f) * Length, -90);
        }

        Thing Piece(float x, float z, float yaw)
        {
            var at = gate.ToWorld(x, z);
            return new Thing(piece, at.X, at.Y, gate.Yaw + yaw, Room: 0.5f);
        }
    }

    /// <summary>Where one walks: before the gate, round its flag, and in the yard.</summary>
    public static IEnumerable<Circle> Clear(Gate gate)
    {
        return [Round(0, -1.4f, 2.8f), Round(3.2f, -1.4f, 2.4f), Round(0, 1.5f, 2.8f), Round(0, 4.7f, 4)];

        Circle Round(float x, float z, float radius)
        {
            var at = gate.ToWorld(x, z);
            return new Circle(at.X, at.Y, radius);
        }
    }
}

using static Content.Paints;

namespace Content;

/// <summary>A pigeon with more wing than it needs, so that it is seen from high above.</summary>
public static class BirdFigure
{
    private const int Body = 0, WingR = 1, WingL = 2;

    private static readonly Vector3 shoulder = new(0.07f, 0.05f, 0.06f);
    private static readonly Paint feathers = 0x64708F, light = 0xF3EEE6;

    public static readonly Figure Figure = new("Nature/Bird", Rig.Of(shoulder, Human.Left(shoulder)), new Model("Nature/Bird", Build) { Bones = 3 })
    {
        Moves = Rig.Always(new Clip("Flap", 0.24f, static (float phase, ref Pose pose) =>
        {
            var lift = 12 + 48 * Beat.Wave(phase);
            pose[WingR].Turn = Beat.Lean(0, 0, lift);
            pose[WingL].Turn = Beat.Lean(0, 0, -lift);
        }) { Loops = true }),
    };

    private static void Build(MeshBuilder m)
    {
        m.On(Body).Use(feathers).Rod(new(0, 0, 0.16f), new(0, 0, -0.30f), 0.12f, 0.04f, 10).Ball(new(0, 0.05f, 0.25f), new Vector3(0.09f))
            .Use(light).Slab(
                new(0, 0.01f, -0.38f), [new(-0.05f, 0.12f), new(-0.13f, -0.14f), new(0.13f, -0.14f), new(0.05f, 0.12f)], 0.03f, 0.01f, new(90, 0, 0))
            .Use(Gold).Rod(new(0, 0.04f, 0.32f), new(0, 0.03f, 0.41f), 0.035f, 0.01f, 8);
        foreach (var side in Both.Sides)
        {
            var at = shoulder with { X = side * shoulder.X };
            m.On(side > 0 ? WingR : WingL).Use(light).Slab(at, Wing(side, 0, 0.72f), 0.03f, 0.01f, new(90, 0, 0))
                .Use(feathers).Slab(at, Wing(side, 0.4f, 0.76f), 0.055f, 0.01f, new(90, 0, 0));
        }
    }

    /// <summary>The part of a wing between two distances from its shoulder. It is swept back and ends in a tip.</summary>
    private static Vector2[] Wing(int side, float from, float to)
    {
        return [Rim(from, 1), Rim(to, 1), Rim(to, -1), Rim(from, -1)];

        Vector2 Rim(float along, int edge) => new(side * along, -0.25f * along + edge * (0.15f - 0.16f * along));
    }
}

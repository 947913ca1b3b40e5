using static Content.Beast;
using static Content.Beat;
using static Content.Paints;

namespace Content;

/// <summary>An armoured bear. Three blows, and a death of its own.</summary>
public static class PolarBearFigure
{
    private const float Size = 2.0f;

    private static readonly Gait gait = new(0.27f, 0.44f, 0.16f, 0.05f, 0.03f, 0);
    private static readonly Vector3 neck = new(0, 0.74f, 0.46f), head = new(0, 0.84f, 0.66f), jaw = new(0, 0.76f, 0.74f);

    public static readonly Figure Figure = new("Enemies/PolarBear", Skeleton(Size, neck, head, jaw), new Model("Enemies/PolarBear", Build) { Bones = More })
    {
        Moves = new Moves
        {
            Lean = 2,
            Body =
            [
                new Move(new Clip("Death", 1.6f, Die)) { On = "Death", Stays = true },
                Blow("Swipe", 1, "Attack"),
                Blow("SwipeLeft", -1, "Attack2"),
                new Move(new Clip("Slam", 1.2f, Slam)) { On = "Attack3", Blend = 0.1f },
                new Move(new Clip("Run", 0.8f, Run) { Loops = true, Stride = gait.Stride * Size }) { When = ["IsRunning"] },
                new Move(new Clip("Idle", 3, Idle) { Loops = true }) { Blend = 0.25f },
            ],
        },
    };

    private static Move Blow(string name, int side, string call) =>
        new(new Clip(name, 1, (float phase, ref Pose pose) => Swipe(phase, side, ref pose)) { Events = [new(0.4f, "Blow")] }) { On = call, Blend = 0.1f };

    private static void Run(float phase, ref Pose pose) => Trot(phase, gait, ref pose);

    private static void Idle(float phase, ref Pose pose)
    {
        pose[Trunk].At = new Vector3(0, -0.02f + 0.01f * Wave(phase * 2), 0);
        pose[Neck].Turn = Lean(3 * Wave(phase), 12 * Wave(phase, 0.2f));
        pose[Jaw].Turn = Lean(4 + 4 * Wave(phase * 2));
    }

    /// <summary>Rears up a little and strikes with one paw. It lands after half of the time.</summary>
    private static void Swipe(float phase, float side, ref Pose pose)
    {
        var lift = Ramp(phase, 0, 0.35f);
        var hit = Ramp(phase, 0.38f, 0.5f);
        var back = Ramp(phase, 0.65f, 1);
        var up = lift * (1 - hit * 0.8f) * (1 - back);
        pose[Trunk].Turn = Lean(-24 * up + 5 * hit * (1 - back), -14 * side * (lift - 2 * hit) * (1 - back));
        pose[Trunk].At = new Vector3(0, 0.08f * up, 0.05f * hit * (1 - back));
        pose[Jaw].Turn = Lean(28 * up);
        pose[Neck].Turn = Lean(-8 * up);
        var paw = side > 0 ? 0 : 1;
        Foot(ref pose, paw,
            new Vector3(side * (0.16f * lift - 0.44f * hit) * (1 - back), 0.52f * up + 0.10f * hit * (1 - back), (0.10f * lift + 0.26f * hit) * (1 - back)),
            -40 * up);
    }

    private static void Slam(float phase, ref Pose pose)
    {
        var (up, down) = (Ramp(phase, 0, 0.4f), Ramp(phase, 0.44f, 0.55f));
        var rear = up * (1 - down);
        pose[Trunk].Turn = Lean(-52 * rear + 6 * Arc(phase, 0.5f, 0.8f));
        pose[Trunk].At = new Vector3(0, 0.20f * rear - 0.05f * Arc(phase, 0.5f, 0.8f), -0.12f * rear);
        pose[Neck].Turn = Lean(26 * rear);
        pose[Jaw].Turn = Lean(32 * rear);
        for (var paw = 0; paw < 2; paw++)
            Foot(ref pose, paw, new Vector3(0, 0.80f * rear, 0.02f * rear + 0.14f * Arc(phase, 0.44f, 1)), -50 * rear);
    }

    /// <summary>Sways, drops on its side and lies.</summary>
    private static void Die(float phase, ref Pose pose)
    {
        var sway = Arc(phase, 0, 0.4f);
        var fall = Ramp(phase, 0.3f, 0.62f);
        var bounce = Arc(phase, 0.62f, 0.78f);
        pose[Trunk].Turn = Lean(-10 * sway, 0, 84 * fall - 5 * bounce);
        pose[Trunk].At = new Vector3(-0.20f * fall, -0.30f * fall + 0.04f * bounce, 0);
        pose[Neck].Turn = Lean(-16 * sway + 14 * fall, 0, 8 * fall);
        pose[Jaw].Turn = Lean(26 * sway + 14 * fall);
        for (var leg = 0; leg < 4; leg++)
        {
            var isRight = leg % 2 == 0;
            Foot(ref pose, leg,
                new Vector3((isRight ? -0.02f : -0.06f) * fall + 0.26f * fall, (isRight ? 0.42f : 0.10f) * fall, (leg < 2 ? 0.08f : -0.08f) * fall), 20 * fall);
        }
    }

    private static void Build(MeshBuilder m)
    {
        Paint fur = 0xF4F1EA, skin = 0x4A4450;
        using (m.Place(Vector3.Zero, scale: Size))
        {
            m.On(Trunk)
                .Use(fur).Ball(new(0, 0.66f, 0), new Vector3(0.36f, 0.33f, 0.60f), 4).Ball(new(0, 0.70f, -0.30f), new Vector3(0.37f, 0.33f, 0.34f), 3)
                .Ball(new(0, 0.70f, -0.62f), 0.08f).Use(RedDark).Box(new(0, 0.78f, -0.02f), new Vector3(0.80f, 0.42f, 0.46f), 0.19f, smooth: 3)
                .Use(Gold).Ball(new(0, 0.76f, 0.20f), new Vector3(0.42f, 0.265f, 0.04f), 4).Ball(new(0, 0.76f, -0.24f), new Vector3(0.42f, 0.265f, 0.04f), 4);
            for (var i = 0; i < 3; i++)
                m.Use(Steel).Lathe(new(0, 0.97f, -0.15f + i * 0.14f), [(0.07f, 0), (0.05f, 0.07f), (0, 0.19f)], 8, 0.01f);
            m.On(Neck).Use(fur).Capsule(new(0, 0.72f, 0.42f), new(0, 0.82f, 0.62f), 0.24f, 0.22f, 14)
                .Use(Red).Lathe(new(0, 0.76f, 0.50f), [(0.22f, -0.04f), (0.27f, -0.03f), (0.27f, 0.03f), (0.22f, 0.04f)], 16, 0.01f, new(58, 0, 0));
            m.On(Head)
                .Use(fur).Ball(new(0, 0.88f, 0.74f), new Vector3(0.235f, 0.21f, 0.22f), 4)
                .Box(new(0, 0.83f, 0.94f), new Vector3(0.22f, 0.15f, 0.24f), 0.07f, smooth: 3)
                .Use(skin).Ball(new(0, 0.885f, 1.06f), new Vector3(0.065f, 0.045f, 0.04f))
                .Use(Steel).Box(new(0, 1.02f, 0.78f), new Vector3(0.30f, 0.10f, 0.30f), 0.05f, 0.8f, 2)
                .Use(Red).Slab(new(0, 1.08f, 0.78f), MeshBuilder.Star(0.09f), 0.03f, 0.01f, new(-90, 0, 0));
            m.On(Jaw).Use(fur.Dark(0.12f)).Box(new(0, 0.735f, 0.90f), new Vector3(0.18f, 0.07f, 0.24f), 0.03f, smooth: 2)
                .Use(0xB24A55).Box(new(0, 0.765f, 0.92f), new Vector3(0.12f, 0.03f, 0.18f), 0.01f);
            foreach (var side in Both.Sides)
            {
                m.On(Head).Use(fur).Ball(new(side * 0.19f, 1.04f, 0.68f), new Vector3(0.08f, 0.08f, 0.05f))
                    .Use(Black).Ball(new(side * 0.10f, 0.935f, 0.925f), new Vector3(0.032f, 0.042f, 0.025f), 1)
                    .Use(skin).Box(new(side * 0.10f, 0.995f, 0.915f), new Vector3(0.11f, 0.035f, 0.05f), 0.015f, turn: new(0, 0, side * 22))
                    .Use(White).Lathe(new(side * 0.07f, 0.79f, 1.02f), [(0.025f, 0), (0, 0.08f)], 6, 0.005f, new(180, 0, 0));
                Leg(m, side > 0 ? LegFR : LegFL, FrontHip with { X = side * FrontHip.X }, fur, 0.155f);
                Leg(m, side > 0 ? LegBR : LegBL, BackHip with { X = side * BackHip.X }, fur, 0.170f);
            }
            m.Shade(onGround: false, strength: 0.7f);
        }
    }

    private static void Leg(MeshBuilder m, int first, Vector3 hip, Paint fur, float thick)
    {
        Vector3 knee = Knee(hip), ankle = Ankle(hip);
        m.On(first).Use(fur).Capsule(hip + new Vector3(0, 0.04f, 0), knee, thick, thick * 0.85f);
        m.On(first + 1).Tube([knee, ankle], thick * 0.84f, 12);
        m.On(first + 2).Box(ankle + new Vector3(0, -0.02f, 0.05f), new Vector3(0.27f, 0.15f, 0.33f), 0.07f, smooth: 2).Use(Iron);
        for (var claw = -1; claw <= 1; claw++)
            m.Lathe(ankle + new Vector3(claw * 0.08f, -0.045f, 0.20f), [(0.028f, 0), (0, 0.09f)], 6, 0.005f, new(100, 0, 0));
    }
}

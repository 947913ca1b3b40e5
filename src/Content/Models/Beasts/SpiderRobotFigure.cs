using static Content.Beat;
using static Content.Paints;

namespace Content;

/// <summary>A ball with an eye on six legs, quick on any ground.</summary>
public static class SpiderRobotFigure
{
    public const int Body = 0, Gun = 1, FirstLeg = 2;

    private const int Legs = 6;
    private const float Size = 1.5f, Reach = 0.20f, Contact = 0.55f;

    private static readonly Vector3 gun = new(0, 0.80f, 0.16f);

    public static readonly Figure Figure = new("Enemies/SpiderRobot", Bones(), new Model("Enemies/SpiderRobot", Build) { Bones = FirstLeg + Legs * 2 })
    {
        Moves = new Moves
        {
            Lean = 3,
            Body =
            [
                new Move(new Clip("Run", 0.5f, Walk) { Loops = true, Stride = 2 * Reach / Contact * Size }) { When = ["IsRunning"] },
                new Move(new Clip("Idle", 2.5f, Idle) { Loops = true }) { Blend = 0.2f },
            ],
        },
    };

    /// <summary>Three on each side, from the front to the back.</summary>
    private static (Vector3 Hip, Vector3 Knee, Vector3 Foot) Leg(int number)
    {
        var side = number % 2 == 0 ? 1 : -1;
        var z = 0.26f - number / 2 * 0.26f;
        return (new(side * 0.24f, 0.56f, z), new(side * 0.58f, 0.86f, z * 1.5f), new(side * 0.92f, 0.03f, z * 2.1f));
    }

    private static Skeleton Bones()
    {
        var bones = new List<Bone> { new(-1, new Vector3(0, 0.6f, 0)), new(Body, gun) };
        var limbs = new List<Limb>();
        for (var i = 0; i < Legs; i++)
        {
            var (hip, knee, foot) = Leg(i);
            var first = bones.Count;
            bones.Add(new Bone(Body, hip));
            bones.Add(new Bone(first, knee));
            limbs.Add(new Limb(first, first + 1) { End = foot, Pole = new Vector3(0, 1, 0.001f), Give = 0.05f });
        }
        return new Skeleton { Size = Size, Bones = [.. bones], Limbs = [.. limbs] };
    }

    private static void Idle(float phase, ref Pose pose) => pose[Body].At = new Vector3(0, 0.03f * Wave(phase), 0);

    private static void Walk(float phase, ref Pose pose)
    {
        for (var i = 0; i < Legs; i++)
        {
            // Three legs stand while the other three swing.
            var own = phase + ((i / 2 + i) % 2 == 0 ? 0 : 0.5f);
            own -= MathF.Floor(own);
            var swing = Math.Clamp((own - Contact) / (1 - Contact), 0, 1);
            pose[FirstLeg + i * 2 + 1].At = own < Contact ? new Vector3(0, 0, Reach * (1 - 2 * own / Contact)) : new Vector3(0,
                0.20f * MathF.Sin(swing * MathF.PI), Reach * (2 * Ramp(swing, 0, 1) - 1));
        }
        pose[Body].At = new Vector3(0, 0.02f * Wave(phase * 2), 0);
        pose[Body].Turn = Lean(2 * Wave(phase * 2, 0.2f), 3 * Wave(phase));
    }

    private static void Build(MeshBuilder m)
    {
        var red = Red.Shiny(0.5f);
        using (m.Place(Vector3.Zero, scale: Size))
        {
            m.On(Body).Use(red).Ball(new(0, 0.66f, -0.04f), new Vector3(0.36f, 0.30f, 0.42f), 4)
                .Use(RedDark).Ball(new(0, 0.70f, -0.38f), new Vector3(0.24f, 0.22f, 0.24f), 3).Use(Iron).Drum(new(0, 0.42f, -0.02f), 0.26f, 0.12f, 0.32f, 16)
                .Use(IronDark).Ball(new(0, 0.66f, 0.30f), new Vector3(0.20f, 0.17f, 0.13f), 3)
                .Use(Fire).Ball(new(0, 0.66f, 0.40f), new Vector3(0.11f, 0.11f, 0.05f))
                .Use(Gold).Slab(new(0, 0.90f, -0.30f), MeshBuilder.Star(0.12f), 0.04f, 0.01f, new(-105, 0, 0));
            foreach (var side in Both.Sides)
            {
                m.Use(Fire).Ball(new(side * 0.17f, 0.78f, 0.30f), 0.05f, 1)
                    .Use(Gold).Lathe(new(side * 0.10f, 0.90f, -0.06f), [(0.05f, 0), (0, 0.15f)], 6, 0.01f, new(-10, 0, -side * 20));
            }
            m.On(Gun).Use(Iron).Box(gun + new Vector3(0, 0.16f, -0.04f), new Vector3(0.17f, 0.14f, 0.30f), 0.04f)
                .Use(IronDark).Rod(gun + new Vector3(-0.045f, 0.16f, 0.08f), gun + new Vector3(-0.045f, 0.16f, 0.42f), 0.035f)
                .Rod(gun + new Vector3(0.045f, 0.16f, 0.08f), gun + new Vector3(0.045f, 0.16f, 0.42f), 0.035f);
            for (var i = 0; i < Legs; i++)
                BuildLeg(m, i, red);
            m.Shade(onGround: false, strength: 0.7f);
        }
    }

    /// <summary>Legs are authored hanging straight down from the hip, as all limbs are.</summary>
    private static void BuildLeg(MeshBuilder m, int number, Paint paint)
    {
        var (hip, knee, foot) = Leg(number);
        m.On(FirstLeg + number * 2).Use(Iron).Ball(hip, 0.09f).Use(paint).Rod(hip, hip - new Vector3(0, Vector3.Distance(hip, knee), 0), 0.065f, 0.055f);
        m.On(FirstLeg + number * 2 + 1).Use(Gold).Ball(knee, 0.08f)
            .Use(IronDark).Rod(knee, knee - new Vector3(0, Vector3.Distance(knee, foot), 0), 0.062f, 0.022f);
    }
}

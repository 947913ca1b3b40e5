using static Content.Beat;
using static Content.Human;
using static Content.Paints;
using static Content.Resting;

namespace Content;

/// <summary>Enemies on two legs who do not shoot.</summary>
public static class BruteFigures
{
    private static readonly Carry shoulder = new(
        new Hold(new Vector3(0.30f, 0.66f, 0.22f), -8, -118), new Hold(new Vector3(0.30f, 0.68f, 0.22f), -8, -118),
        new Hold(new Vector3(0.22f, 0.74f, 0.30f), -22, -62))
    {
        LeftGrip = new Vector3(0, 0, -0.20f), IsOneHanded = true,
    };

    /// <summary>Strikes the ground, and throws people into the air.</summary>
    public static readonly Figure Hammer = WithBlows(Troop.Make("Enemies/Hammer", new Outfit
    {
        Weapon = new Weapon(shoulder, BuildHammer), Hat = Hats.Crest(Iron, Red), Gear = Packs.Plate(Iron, Red), Shirt = RedDark, Trousers = 0x4A3A3E,
        Skin = SkinDark,
        Bulk = 1.25f, Size = 1.55f, IsAngry = true, HasBareArms = true, Gait = Gait.Stomp,
    }));

    /// <summary>Carries a drill, digs himself in when he is hit, and comes up farther on.</summary>
    public static readonly Figure Miner = Digging(Troop.Make("Enemies/Miner", new Outfit
    {
        Weapon = new Weapon(Carry.Heavy, BuildDrill), Hat = Hats.Lamp(Orange, Black), Pack = Packs.Rucksack(0x6A4A42, new Vector3(0.40f, 0.34f, 0.18f)),
        Shirt = 0xB8453A, Trousers = 0x5B4A3E,
        Bulk = 1.08f, Size = 1.04f, IsAngry = true, Gait = Gait.March,
    }));

    /// <summary>When his drill lies on the ground: with a pistol, which hangs on his right forearm.</summary>
    public static readonly Moves MinerWithPistol = WithDigging(HumanMoves.Of(Carry.Pistol, Gait.March, Miner.Skeleton.Size)).With(static clip => clip with
    {
        Shape = (float phase, ref Pose pose) =>
        {
            clip.Shape(phase, ref pose);
            Reach(ref pose, ForearmR, pose[Held].At);
            if (pose[ForearmL].Hold > 0)
                Reach(ref pose, ForearmL, new Vector3(-0.36f, 0.52f, 0.06f));
        },
    });

    /// <summary>Has only his sword, which he swings from one side to the other.</summary>
    public static readonly Figure Knight = Swinging(Troop.Make("Enemies/Knight", new Outfit
    {
        Weapon = new Weapon(shoulder with { LeftGrip = new Vector3(0, 0, -0.16f) }, BuildSword), Hat = Hats.Bucket(Steel, Red), Gear = Packs.Plate(Steel, Red),
        Shirt = Red, Trousers = Iron, Gloves = Iron, Bulk = 1.12f, Size = 1.14f, IsAngry = true, Gait = Gait.March,
    }));

    private static Figure Swinging(Figure figure) => figure.Moving(figure.Moves with
    {
        Upper = [],
        Body = [new Move(new Clip("Sweep", 0.9f, Sweep) { Events = [new(0.35f, "Blow")] }) { On = "Attack", Blend = 0.08f }, .. figure.Moves.Body],
    });

    private static Figure WithBlows(Figure figure) => figure.Moving(figure.Moves with
    {
        Upper = [],
        Body =
        [
            new Move(new Clip("Smash", 1.2f, Smash)) { On = "Attack", Blend = 0.08f },
            new Move(new Clip("Sweep", 1.2f, Sweep) { Events = [new(0.35f, "Blow")] }) { On = "SideAttack", Blend = 0.08f },
            .. figure.Moves.Body,
        ],
    });

    /// <summary>The calls at which the game hides him, sends him on his way, and lets him be hit again.</summary>
    private static Moves WithDigging(Moves moves) => moves with
    {
        Body =
        [
            new Move(new Clip("DigIn", 1.3f, static (float phase, ref Pose pose) => Dig(phase, Ramp(phase, 0.2f, 0.9f), ref pose))
            {
                Events = [new(0.1f, "PlayDigEffect", 1), new(0.5f, "MakeInvulnerable", 1), new(0.92f, "StopDigEffect"), new(0.96f, "StartMoveUnderground")],
            }) { On = "DigIn", Stays = true },
            new Move(new Clip("DigOut", 1.1f, static (float phase, ref Pose pose) => Dig(phase, 1 - Ramp(phase, 0.05f, 0.7f), ref pose))
            {
                Events = [new(0, "PlayDigEffect"), new(0.75f, "OnDigOut"), new(0.8f, "StopDigEffect")],
            }) { On = "DigOut", Blend = 0 },
            .. moves.Body,
        ],
    };

    private static Figure Digging(Figure figure) => figure.Moving(WithDigging(figure.Moves));

    /// <summary>The head of the hammer is down after 0.5 s.</summary>
    private static void Smash(float phase, ref Pose pose)
    {
        var up = Ramp(phase, 0, 0.30f);
        var down = Ramp(phase, 0.33f, 0.42f);
        var back = Ramp(phase, 0.66f, 1);
        var hold = Hold.Between(Hold.Between(Hold.Between(shoulder.Ease, new Hold(new Vector3(0.10f, 1.42f, 0.02f), 0, -128), up),
            new Hold(new Vector3(0.06f, 0.60f, 0.46f), 0, -16), down), shoulder.Ease, back);
        Take(ref pose, shoulder, hold);
        pose[ForearmL].At = Vector3.Zero;
        pose[ForearmL].Hold = 1;
        pose[Hips].At = new Vector3(0, -0.03f + 0.05f * up * (1 - down) - 0.13f * down * (1 - back), 0.06f * down * (1 - back));
        pose[Torso].Turn = Lean((-20 * up * (1 - down) + 42 * down) * (1 - back));
        pose[Head].Turn = Lean((10 * up * (1 - down) - 26 * down) * (1 - back));
        Feet(ref pose, new Vector3(0.05f, 0, -0.12f), new Vector3(-0.05f, 0, 0.16f));
    }

    /// <summary>From the right to the left, close over the ground.</summary>
    private static void Sweep(float phase, ref Pose pose)
    {
        var draw = Ramp(phase, 0, 0.30f);
        var hit = Ramp(phase, 0.33f, 0.50f);
        var back = Ramp(phase, 0.66f, 1);
        var turn = (58 * draw - 128 * hit) * (1 - back);
        Take(ref pose, shoulder, Hold.Between(Hold.Between(shoulder.Ease, new Hold(new Vector3(0.14f, 0.70f, 0.36f), 0, 14), draw), shoulder.Ease, back));
        pose[ForearmL].At = Vector3.Zero;
        pose[ForearmL].Hold = 1;
        pose[Hips].At = new Vector3(0, -0.09f * draw * (1 - back), 0);
        pose[Hips].Turn = Lean(0, turn * 0.4f);
        pose[Torso].Turn = Lean(10 * draw * (1 - back), turn);
        pose[Head].Turn = Lean(0, -turn * 0.6f);
        Feet(ref pose, new Vector3(0.08f, 0, -0.10f), new Vector3(-0.08f, 0, 0.14f));
    }

    private static void Dig(float phase, float deep, ref Pose pose)
    {
        var shake = Wave(phase * 18) * Arc(phase, 0, 1);
        Take(ref pose, Carry.Heavy, new Hold(new Vector3(0.12f, 0.64f, 0.30f), 0, 74));
        pose[Hips].At = new Vector3(0.02f * shake, -0.08f - 1.9f * deep, 0);
        pose[Hips].Turn = Lean(0, 300 * deep);
        pose[Torso].Turn = Lean(24, 300 * deep, 2 * shake);
        pose[Head].Turn = Lean(-8);
        Feet(ref pose, new Vector3(0.03f, -1.9f * deep, 0), new Vector3(-0.03f, -1.9f * deep, 0));
    }

    private static void BuildHammer(MeshBuilder m)
    {
        m.Use(Wood).Rod(new(0, 0, -0.30f), new(0, 0, 0.72f), 0.055f).Use(Leather).Rod(new(0, 0, -0.12f), new(0, 0, 0.12f), 0.066f)
            .Use(Gold).Ball(new(0, 0, -0.31f), 0.07f, 1).Use(Iron).Box(new(0, 0, 0.78f), new Vector3(0.34f, 0.62f, 0.36f), 0.08f, smooth: 2)
            .Use(Red).Box(new(0, 0, 0.78f), new Vector3(0.36f, 0.18f, 0.38f), 0.05f, smooth: 2);
        foreach (var side in Both.Sides)
            m.Use(Steel).Box(new(0, side * 0.33f, 0.78f), new Vector3(0.38f, 0.12f, 0.40f), 0.05f, smooth: 2);
    }

    private static void BuildSword(MeshBuilder m) => m.Use(Steel.Shiny(0.7f)).Box(new(0, 0, 0.56f), new Vector3(0.05f, 0.17f, 0.86f), 0.02f, 0.8f)
        .Use(Gold).Box(new(0, 0, 0.12f), new Vector3(0.09f, 0.44f, 0.09f), 0.03f).Ball(new(0, 0, -0.24f), 0.07f, 1)
        .Use(Leather).Rod(new(0, 0, -0.20f), new(0, 0, 0.10f), 0.045f);

    private static void BuildDrill(MeshBuilder m)
    {
        m.Use(Orange.Shiny(0.4f)).Rod(new(0, 0.02f, -0.12f), new(0, 0.02f, 0.30f), 0.13f, sides: 14)
            .Use(Iron).Rod(new(0, 0.02f, 0.28f), new(0, 0.02f, 0.38f), 0.16f, 0.14f, 14)
            .Use(Steel).Lathe(new(0, 0.02f, 0.36f), [(0.15f, 0), (0.10f, 0.20f), (0, 0.48f)], 12, 0.01f, new(90, 0, 0));
        for (var i = 0; i < 4; i++)
        {
            m.Use(IronDark)
                .Lathe(new(0, 0.02f, 0.40f + i * 0.10f), [(0.115f - i * 0.027f, 0), (0.155f - i * 0.034f, 0.02f), (0.105f - i * 0.027f, 0.04f)], 12, 0.005f,
                    new(84, 0, 0));
        }
        m.Use(Leather).Rod(new(-0.13f, 0.10f, 0.14f), new(-0.13f, 0.24f, 0.14f), 0.035f);
    }
}

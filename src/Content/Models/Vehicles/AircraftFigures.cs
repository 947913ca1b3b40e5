/*
 * Makes the transport helicopter and two drones that share one shape in different paints. The
 * skeleton gets a pivot for each rotor, the shape draws that rotor around the same pivot on its
 * own bone, and a looping clip turns the bone. Pivots are therefore fields or a method that
 * skeleton and shape both read. The helicopter stands on its skids at height 0, whereas a drone is
 * built around its own middle.
 */
using static Content.Paints;

namespace Content;

/// <summary>What flies with rotors. They turn by themselves.</summary>
public static class AircraftFigures
{
    /// <summary>
    /// These must follow the order of the pivots given to Rig.Of: the body is 0, hub and tail come
    /// next. DroneGun and Rotor are both 1, but belong to different skeletons.
    /// </summary>
    public const int Body = 0, Rotor = 1, TailRotor = 2;

    /// <summary>Bones of the four rotors of a drone, after its body and its gun.</summary>
    public const int DroneGun = 1, FirstPropeller = 2;

    private const float RotorsASecond = 3.2f, IdlingRotorsASecond = 1.4f;

    /// <summary>
    /// Must stay above Helicopter, whose initialiser reads both: static fields are set in the order
    /// of the text, and the rotors would otherwise be hinged at the origin.
    /// </summary>
    private static readonly Vector3 hub = new(0, 2.42f, 0.10f), tail = new(0.22f, 1.72f, -4.30f);

    /// <summary>Brings the squad, and takes it home.</summary>
    public static readonly Figure Helicopter = new("Vehicles/Helicopter", Rig.Of(hub, tail),
        new Model("Vehicles/Helicopter", m => BuildHelicopter(m, Blue, BlueDark, White)) { Bones = 3 })
    {
        // Landing slows the rotors to the idling clip and leaving brings back the full speed; both
        // stay once begun. Spin has no trigger and serves until then.
        Moves = new Moves
        {
            Body =
            [
                new Move(Rotors("Idle", IdlingRotorsASecond)) { On = Game.Helicopter.LAND_KEY, Stays = true },
                new Move(Rotors("Leave", RotorsASecond)) { On = Game.Helicopter.FINISH_KEY, Stays = true },
                new Move(Rotors("Spin", RotorsASecond)),
            ],
            Lean = 1,
        },
    };

    /// <summary>
    /// One loop is one turn of the main rotor, so it lasts 1 / 3.2 = 0.3125 seconds at full speed
    /// and about 0.71 when idling. The tail rotor makes two turns in that time. Both counts must be
    /// whole, or the rotor would jump where the loop closes.
    /// </summary>
    private static Clip Rotors(string name, float turnsASecond) => new(name, 1 / turnsASecond, static (float phase, ref Pose pose) =>
    {
        pose[Rotor].Turn = Turning.FromYaw(360 * phase);
        pose[TailRotor].Turn = Turning.FromAngles(new Vector3(720 * phase, 0, 0));
    }) { Loops = true };

    /// <summary>
    /// Must stay above the two drones, whose initialisers read it through MakeDrone.
    /// </summary>
    private static readonly Vector3 droneGun = new(0, -0.16f, 0.22f);

    /// <summary>Flies at the height of its node.</summary>
    public static readonly Figure EnemyDrone = MakeDrone("Enemies/DroneUnit", Red, RedDark, Alarm);
    public static readonly Figure Drone = MakeDrone("Vehicles/Drone", Blue, BlueDark, Spark);

    /// <summary>
    /// Numbers 0 and 1 are the front pair, 2 and 3 the rear pair; even ones lie at negative X. So 1
    /// gives (0.50, 0.16, 0.44) and 2 gives (-0.50, 0.16, -0.44).
    /// </summary>
    private static Vector3 Propeller(int number) => new(number % 2 == 0 ? -0.50f : 0.50f, 0.16f, number < 2 ? 0.44f : -0.44f);

    /// <summary>
    /// Body, gun and four propellers make six bones, and the propellers have the numbers 2 to 5
    /// that Spin is given. One more pivot before them would shift these numbers and FirstPropeller.
    /// The muzzle lies 0.44 ahead of the gun's pivot, just past the barrels, which end at 0.42.
    /// </summary>
    private static Figure MakeDrone(string name, Paint paint, Paint dark, Paint eye) =>
        new(name, Rig.Of(droneGun, Propeller(0), Propeller(1), Propeller(2), Propeller(3)), new Model(name, m => BuildDrone(m, paint, dark, eye)) { Bones = 6 })
        {
            Moves = Rig.Always(Rig.Spin(4, Vector3.UnitY, 2, 3, 4, 5), lean: 5), Muzzle = droneGun + new Vector3(0, 0, 0.44f),
        };

    private static void BuildDrone(MeshBuilder m, Paint paint, Paint dark, Paint eye)
    {
        m.On(Body).Use(paint.Shiny(0.5f)).Ball(Vector3.Zero, new Vector3(0.34f, 0.24f, 0.40f), 3)
            .Use(dark).Box(new(0, 0.18f, -0.08f), new(0.28f, 0.10f, 0.42f), 0.05f, smooth: 2)
            .Use(IronDark).Ball(new(0, 0.03f, 0.30f), new Vector3(0.20f, 0.15f, 0.14f)).Use(eye).Ball(new(0, 0.03f, 0.40f), new Vector3(0.11f, 0.09f, 0.06f));
        for (var i = 0; i < 4; i++)
        {
            var at = Propeller(i);
            // Arm, motor and ring belong to the body and stand still; only the blade and its cap
            // go on the propeller's bone.
            m.On(Body).Use(dark).Rod(new(at.X * 0.4f, 0.04f, at.Z * 0.4f), at with { Y = 0.06f }, 0.055f)
                .Use(Iron).Drum(at with { Y = 0 }, 0.08f, 0.15f, sides: 10)
                .Use(paint).Lathe(at with { Y = 0.10f }, [(0.31f, 0), (0.35f, 0.01f), (0.35f, 0.08f), (0.31f, 0.09f)], 18, 0.01f);
            // Each blade starts 40 degrees further round than the one before, so that the four
            // don't turn in parallel.
            m.On(FirstPropeller + i).Use(White).Box(at + new Vector3(0, 0.01f, 0), new(0.58f, 0.025f, 0.08f), 0.01f, turn: new(0, i * 40, 0))
                .Use(Gold).Drum(at, 0.045f, 0.05f, sides: 8);
        }
        m.On(DroneGun).Use(Iron).Box(droneGun, new(0.16f, 0.14f, 0.28f), 0.04f)
            .Use(IronDark).Rod(droneGun + new Vector3(-0.05f, 0, 0.10f), droneGun + new Vector3(-0.05f, 0, 0.42f), 0.035f)
            .Rod(droneGun + new Vector3(0.05f, 0, 0.10f), droneGun + new Vector3(0.05f, 0, 0.42f), 0.035f);
        // A drone hangs in the air, so it is shaded without the ground.
        m.Shade(onGround: false);
    }

    private static void BuildHelicopter(MeshBuilder m, Paint paint, Paint dark, Paint trim)
    {
        var shell = paint.Shiny(0.45f);
        // The white band on the boom has to follow its cone: 1.25 along its length of 3.00 the
        // boom's radius is 0.44 - 0.28 * 1.25 / 3 = 0.323, and the band begins there with 0.325 to
        // lie just outside it.
        m.On(Body).Use(shell).Box(new(0, 1.20f, 0), new(1.80f, 1.36f, 3.10f), 0.55f, 0.94f, 3)
            .Use(dark.Shiny(0.4f)).Box(new(0, 1.98f, -0.15f), new(1.10f, 0.44f, 1.70f), 0.18f, 0.8f, 2)
            .Use(BlueLight.Dark(0.5f).Shiny(0.95f)).Ball(new(0, 1.28f, 1.10f), new Vector3(0.84f, 0.62f, 0.86f), 4)
            .Use(shell).Box(new(0, 1.62f, 1.30f), new(0.14f, 0.70f, 1.10f), 0.06f, turn: new(38, 0, 0))
            .Rod(new(0, 1.45f, -1.20f), new(0, 1.70f, -4.20f), 0.44f, 0.16f, 14)
            .Use(trim).Rod(new(0, 1.55f, -2.45f), new(0, 1.575f, -2.75f), 0.325f, 0.30f, 14)
            .Box(new(0, 1.02f, -0.10f), new(1.84f, 0.20f, 2.70f), 0.06f, smooth: 2)
            .Use(dark)
            .Slab(new(0, 2.05f, -4.25f), [new(-0.50f, -0.45f), new(0.30f, -0.45f), new(0.04f, 0.62f), new(-0.42f, 0.62f)], 0.12f, 0.04f, new(0, 90, 0))
            .Box(new(0, 1.66f, -3.75f), new(1.60f, 0.08f, 0.46f), 0.03f, smooth: 2)
            .Use(Gold).Slab(new(0, 2.225f, -0.45f), MeshBuilder.Star(0.36f), 0.05f, 0.02f, new(-90, 0, 0));
        foreach (var side in Both.Sides)
        {
            // The skids run at 0.06 with a radius of 0.07, which puts their underside at the
            // ground.
            m.Use(Black).Box(new(side * 0.88f, 1.22f, -0.30f), new(0.10f, 0.92f, 1.10f), 0.08f, smooth: 2)
                .Use(Leather).Box(new(side * 0.86f, 0.86f, -0.30f), new(0.16f, 0.10f, 1.0f), 0.03f)
                .Use(Iron).Tube([new(side * 0.80f, 0.20f, 1.60f), new(side * 0.80f, 0.06f, 1.35f), new(side * 0.80f, 0.06f, -1.25f)], 0.07f, 8)
                .Rod(new(side * 0.55f, 0.70f, 0.75f), new(side * 0.80f, 0.06f, 0.80f), 0.055f)
                .Rod(new(side * 0.55f, 0.70f, -0.70f), new(side * 0.80f, 0.06f, -0.75f), 0.055f);
        }
        // The mast begins 0.28 below the hub and is 0.34 high, so it ends 0.06 above the hub,
        // where the blades are placed.
        m.On(Rotor).Use(Iron).Drum(hub - new Vector3(0, 0.28f, 0), 0.12f, 0.34f).Drum(hub - new Vector3(0, 0.02f, 0), 0.28f, 0.14f, sides: 14);
        for (var i = 0; i < 4; i++)
        {
            // Blades reach from 0.15 to 3.35 from the hub. The gold tips are 0.005 wider and
            // thicker than the blade, so that they cover it instead of sharing its faces.
            using (m.Place(hub + new Vector3(0, 0.06f, 0), i * 90 + 23))
                m.Use(IronDark).Box(new(0, 0, 1.75f), new(0.30f, 0.05f, 3.2f), 0.02f).Use(Gold).Box(new(0, 0, 3.15f), new(0.305f, 0.055f, 0.36f), 0.02f);
        }
        m.On(TailRotor).Use(IronDark).Box(tail, new(0.05f, 1.20f, 0.15f), 0.02f).Box(tail, new(0.05f, 0.15f, 1.20f), 0.02f).Use(Gold).Ball(tail, 0.09f, 1);
        m.Shade(fine: 0.5f);
    }
}

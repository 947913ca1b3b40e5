/*
 * Builds the robots: soldiers in four ranks, a vehicle and two enemies. Static fields hand shape
 * methods to Troop.Make, which calls them with a MeshBuilder to fill the meshes. Body draws hips,
 * trunk, legs and gun arms, and callers add a head, a cockpit or more guns; the spinning enemy
 * uses only Leg from these parts. A Coat carries the paints through all of them. Points are given
 * in body space whichever bone is selected, and a side of 1 means right, -1 left.
 */
using static Content.Human;
using static Content.Paints;

namespace Content;

/// <summary>Machines that walk like people. Their forearms are guns.</summary>
public static class RobotFigures
{
    /// <summary>Two more guns on the shoulders, which the game aims by joints.</summary>
    public const int ShoulderGunR = Bones, ShoulderGunL = Bones + 1;

    /// <summary>
    /// The build action is empty because the guns belong to the body mesh. Troop then finds no
    /// corners for a held weapon and adds none. This field must stay above the figures: static
    /// fields are initialised in textual order, and Troop.Make reads the weapon at once.
    /// </summary>
    private static readonly Weapon arms = new(Carry.Arms, static _ => { });
    /// <summary>
    /// The joint of the right shoulder gun, mirrored for the left. Both the bones of Enemy and the
    /// mesh in ShapeEnemy start from it, so that a gun turns about its own mount.
    /// </summary>
    private static readonly Vector3 shoulderGun = new(0.30f, 1.16f, -0.10f);

    /// <summary>
    /// Eye paints more than the eyes: the chest lamp, the ball on the antenna and the muzzles of
    /// the forearms take it too. As a struct it is copied by value, so a rank made by with leaves
    /// the coat it came from unchanged.
    /// </summary>
    private readonly record struct Coat(Paint Main, Paint Dark, Paint Trim, Paint Eye);

    /// <summary>
    /// Must stay above ranks, which copies ours while the class is initialised; below it, the ranks
    /// would get empty coats.
    /// </summary>
    private static readonly Coat ours = new(Blue.Shiny(0.5f), BlueDark, White, Spark), theirs = new(Red.Shiny(0.5f), RedDark, Gold, Fire);

    /// <summary>His coat by rank: as he comes, in steel, in white, in gold.</summary>
    private static readonly Coat[] ranks =
    [
        ours, ours with { Dark = Steel }, ours with { Dark = White }, new(BlueDark.Shiny(0.7f), Gold, Gold, Spark),
    ];

    /// <summary>
    /// Makes one figure for a name and a weather, with a skin for each entry of ranks. The index in
    /// that array is the rank that Build receives, so the order of the entries matters.
    /// </summary>
    public static readonly WeatherFigures Soldier = new("Soldiers", "Robot", static (name, weather) =>
        Troop.Make(name, 1.16f, arms, Gait.Squad, [.. ranks.Select((coat, rank) => (Worn)(m => Build(m, coat, rank, weather)))]));

    /// <summary>One soldier rides in its head.</summary>
    public static readonly Figure Vehicle = Troop.Make("Vehicles/Robot", 2.3f, arms, Gait.Stomp, [ShapeVehicle]);

    private static void ShapeVehicle(MeshBuilder m)
    {
        Body(m, ours);
        // An open bowl replaces the head: the profile climbs to a rim at y = 1.26 and comes back
        // down inside to a floor at about 1.10, which leaves room for the rider. The name is
        // written Human.Head because plain Head means the method of this class.
        m.On(Human.Head)
            .Use(ours.Main).Lathe(new(0, 1.04f, 0), [(0.20f, 0), (0.34f, 0.05f), (0.36f, 0.20f), (0.31f, 0.22f), (0.28f, 0.08f), (0, 0.06f)], 18, 0.02f)
            .Use(White).Lathe(new(0, 1.20f, 0), [(0.33f, 0), (0.375f, 0.01f), (0.375f, 0.05f), (0.33f, 0.06f)], 18, 0.01f)
            .Use(BlueLight.Dark(0.3f).Shiny(0.9f)).Box(new(0, 1.33f, 0.31f), new(0.40f, 0.20f, 0.04f), 0.02f, turn: new(-24, 0, 0));
        foreach (var side in Both.Sides)
            m.On(Torso).Use(Steel).Rod(new(side * 0.20f, 0.92f, -0.34f), new(side * 0.22f, 1.26f, -0.40f), 0.06f);
    }

    /// <summary>
    /// The extra bones are numbered after the human ones in the order given here, so right must
    /// come before left to match ShoulderGunR and ShoulderGunL.
    /// </summary>
    public static readonly Figure Enemy = Troop.Make("Enemies/Robot", 1.62f, arms, Gait.Machine, [ShapeEnemy],
        new Bone(Torso, shoulderGun), new Bone(Torso, Left(shoulderGun)));

    private static void ShapeEnemy(MeshBuilder m)
    {
        Body(m, theirs);
        Head(m, theirs);
        foreach (var side in Both.Sides)
        {
            // The same point as the bone, with x mirrored by side. The barrel runs forward along
            // +Z, and its gold ring ends 0.02 beyond it.
            var at = shoulderGun with { X = side * shoulderGun.X };
            m.On(side > 0 ? ShoulderGunR : ShoulderGunL).Use(Iron).Box(at + new Vector3(0, 0.05f, 0), new(0.17f, 0.17f, 0.34f), 0.05f, smooth: 2)
                .Use(IronDark).Rod(at + new Vector3(0, 0.06f, 0.12f), at + new Vector3(0, 0.06f, 0.50f), 0.05f)
                .Use(Gold).Rod(at + new Vector3(0, 0.06f, 0.44f), at + new Vector3(0, 0.06f, 0.52f), 0.07f);
        }
    }

    /// <summary>Its upper half is a top with four guns, which the game spins by a joint on the torso.</summary>
    public static readonly Figure SpinningEnemy = Troop.Make("Enemies/SpinningRobot", 1.70f, arms, Gait.Machine, [ShapeSpinningEnemy]);

    /// <summary>
    /// Does without Body, as that would add the gun arms. Hips and legs are drawn on their own
    /// bones and stay put while the torso spins.
    /// </summary>
    private static void ShapeSpinningEnemy(MeshBuilder m)
    {
        m.On(Hips).Use(Iron).Box(new(0, 0.50f, 0), new(0.42f, 0.18f, 0.32f), 0.07f, smooth: 2);
        Leg(m, -1, theirs);
        Leg(m, 1, theirs);
        // The whole top is on the torso, and the four guns below keep this bone, so one joint
        // turns them all together.
        m.On(Torso).Use(Iron).Drum(new(0, 0.56f, 0), 0.17f, 0.14f, 0.24f, 14)
            .Use(theirs.Main).Lathe(new(0, 0.68f, 0), [(0, 0), (0.34f, 0.02f), (0.50f, 0.18f), (0.46f, 0.36f), (0.30f, 0.50f), (0, 0.56f)], 22, 0.04f)
            .Use(Gold).Lathe(new(0, 0.83f, 0), [(0.47f, 0), (0.535f, 0.02f), (0.535f, 0.09f), (0.47f, 0.11f)], 22, 0.01f)
            .Use(theirs.Eye).Ball(new(0, 1.24f, 0), new Vector3(0.17f, 0.11f, 0.17f), 3);
        for (var i = 0; i < 4; i++)
        {
            // The same barrel is drawn four times, at 0, 90, 180 and 270 degrees. It starts 0.42
            // from the axis, inside the hull, whose radius there is about 0.50, so its root stays
            // hidden.
            using (m.Place(Vector3.Zero, i * 90))
            {
                m.Use(Iron).Rod(new(0, 0.88f, 0.42f), new(0, 0.88f, 0.80f), 0.085f, sides: 12)
                    .Use(IronDark).Rod(new(0, 0.88f, 0.72f), new(0, 0.88f, 0.88f), 0.115f, sides: 12, bevel: 0.03f)
                    .Use(theirs.Eye).Ball(new(0, 0.88f, 0.882f), new Vector3(0.06f, 0.06f, 0.012f), 1);
            }
        }
    }

    /// <summary>
    /// Rank changes the coat and, from 2 upwards, adds stars on the shoulders; weather adds a scarf
    /// or a hat. Any weather other than winter and desert adds nothing.
    /// </summary>
    private static void Build(MeshBuilder m, Coat coat, int rank, WeatherType weather)
    {
        Body(m, coat);
        Head(m, coat);
        foreach (var side in Both.Sides)
        {
            m.On(Torso).Use(Steel).Rod(new(side * 0.16f, 0.92f, -0.34f), new(side * 0.16f, 1.20f, -0.38f), 0.055f);
            if (rank > 1)
                m.Use(coat.Trim).Slab(new(side * 0.46f, 1.16f, 0), MeshBuilder.Star(0.12f), 0.05f, 0.012f, new(-90, 0, -side * 16));
        }
        if (weather == WeatherType.Winter)
            Scarf(m);
        else if (weather == WeatherType.Desert)
            SunHat(m);
    }

    /// <summary>
    /// The blue stripe is 0.005 wider and 0.006 deeper than the hanging end, so it shows on all its
    /// faces. It shares the tilt of that end: 0.11 further down at 6 degrees is 0.012 sideways,
    /// hence x = 0.182 instead of 0.17.
    /// </summary>
    private static void Scarf(MeshBuilder m) => m.On(Torso)
        .Use(White).Lathe(new(0, 1.02f, 0), [(0.22f, 0), (0.35f, 0.02f), (0.37f, 0.07f), (0.32f, 0.12f), (0.20f, 0.12f)], 18, 0.02f)
        .Box(new(0.17f, 0.90f, 0.31f), new(0.15f, 0.32f, 0.05f), 0.02f, turn: new(-4, 0, 6))
        .Use(BlueLight).Box(new(0.182f, 0.79f, 0.312f), new(0.155f, 0.05f, 0.056f), 0.02f, turn: new(-4, 0, 6));

    private static void SunHat(MeshBuilder m) => m.On(Human.Head)
        .Use(Linen).Lathe(new(0, 1.54f, 0), [(0, 0), (0.44f, -0.02f), (0.46f, 0.01f), (0.30f, 0.05f), (0.25f, 0.22f), (0, 0.26f)], 20, 0.02f)
        .Use(Blue).Lathe(new(0, 1.585f, 0), [(0.28f, 0), (0.305f, 0.01f), (0.295f, 0.06f), (0.26f, 0.07f)], 20, 0.01f);

    /// <summary>
    /// Draws all but the head, so that the vehicle can put its cockpit there. It ends on a forearm
    /// bone, which is why callers select a bone before they draw more.
    /// </summary>
    private static void Body(MeshBuilder m, Coat coat)
    {
        m.On(Hips).Use(Iron).Box(new(0, 0.50f, 0), new(0.42f, 0.18f, 0.32f), 0.07f, smooth: 2)
            .Use(coat.Trim).Box(new(0, 0.50f, 0.16f), new(0.16f, 0.13f, 0.05f), 0.02f);
        m.On(Torso).Use(coat.Main).Box(new(0, 0.83f, 0), new(0.62f, 0.46f, 0.48f), 0.14f, 1.16f, 3).Use(Iron).Drum(new(0, 0.54f, 0), 0.17f, 0.14f, 0.21f, 14)
            .Use(IronDark).Box(new(0, 0.82f, 0.25f), new(0.34f, 0.22f, 0.06f), 0.04f, smooth: 2)
            .Use(coat.Eye).Ball(new(0, 0.82f, 0.28f), new Vector3(0.075f, 0.075f, 0.03f))
            .Use(coat.Dark).Box(new(0, 0.86f, -0.29f), new(0.44f, 0.36f, 0.16f), 0.06f, smooth: 2);
        foreach (var side in Both.Sides)
        {
            Leg(m, side, coat);
            GunArm(m, side, coat);
        }
    }

    private static void Head(MeshBuilder m, Coat coat)
    {
        m.On(Human.Head).Use(Iron).Drum(new(0, 0.99f, 0), 0.13f, 0.12f, sides: 12)
            .Use(coat.Main).Box(new(0, 1.32f, 0), new(0.62f, 0.48f, 0.54f), 0.17f, 0.92f, 3)
            .Use(IronDark).Box(new(0, 1.33f, 0.24f), new(0.50f, 0.25f, 0.10f), 0.08f, smooth: 2)
            .Use(coat.Trim).Box(new(0, 1.56f, -0.02f), new(0.14f, 0.09f, 0.44f), 0.04f, smooth: 2)
            .Use(Steel).Rod(new(0.20f, 1.52f, -0.10f), new(0.25f, 1.86f, -0.14f), 0.02f, sides: 6).Use(coat.Eye).Ball(new(0.25f, 1.88f, -0.14f), 0.055f, 2);
        foreach (var side in Both.Sides)
        {
            // Eyes slant by 16 degrees in opposite directions for the enemy and stay level for
            // others. The test compares the main paint, so an enemy coat with another Main would
            // get level eyes.
            m.Use(coat.Eye)
                .Box(new(side * 0.12f, 1.335f, 0.285f), new(0.13f, 0.14f, 0.04f), 0.05f, smooth: 2, turn: new(0, 0, coat.Main == theirs.Main ? side * 16 : 0))
                .Use(coat.Trim).Drum(new(side * 0.29f, 1.32f, 0), 0.11f, 0.07f, sides: 12, turn: new(0, 0, -side * 90));
        }
    }

    /// <summary>
    /// The bones of a leg must be numbered in a row, thigh, shin, foot, since the lower two are
    /// reached by adding 1 and 2. As x carries the sign of side, factors such as 1.1 move a part
    /// outwards on both legs.
    /// </summary>
    private static void Leg(MeshBuilder m, int side, Coat coat)
    {
        var x = side * Hip.X;
        var thigh = side > 0 ? ThighR : ThighL;
        m.On(thigh).Use(IronDark).Capsule(new(x, 0.48f, 0), new(x, Knee.Y, 0), 0.085f)
            .Use(coat.Main).Box(new(x * 1.1f, 0.41f, 0.02f), new(0.23f, 0.18f, 0.27f), 0.07f, smooth: 2);
        m.On(thigh + 1).Use(Steel).Ball(new(x, Knee.Y, 0.03f), new Vector3(0.095f, 0.085f, 0.11f))
            .Use(coat.Dark).Box(new(x * 1.05f, 0.19f, 0), new(0.24f, 0.20f, 0.26f), 0.07f, 0.85f, 2);
        m.On(thigh + 2).Use(Iron).Box(new(x * 1.1f, 0.075f, 0.04f), new(0.28f, 0.15f, 0.42f), 0.06f, 0.85f, 2)
            .Use(coat.Trim).Box(new(x * 1.1f, 0.06f, 0.225f), new(0.24f, 0.08f, 0.09f), 0.03f);
    }

    /// <summary>The barrel lies along the forearm.</summary>
    private static void GunArm(MeshBuilder m, int side, Coat coat)
    {
        // The forearm is reached as upper + 1, so it must follow the upper arm in the numbering.
        var upper = side > 0 ? UpperArmR : UpperArmL;
        Vector3 shoulder = Shoulder with { X = side * Shoulder.X }, elbow = Elbow with { X = side * Elbow.X }, wrist = Wrist with { X = side * Wrist.X };
        m.On(upper).Use(IronDark).Capsule(shoulder, elbow, 0.075f)
            .Use(coat.Main).Ball(shoulder + new Vector3(side * 0.07f, 0.04f, 0), new Vector3(0.19f, 0.17f, 0.20f), 3)
            .Use(coat.Trim).Lathe(shoulder + new Vector3(side * 0.07f, -0.05f, 0), [(0.17f, 0), (0.195f, 0.01f), (0.195f, 0.05f), (0.17f, 0.06f)], 16, 0.01f);
        // The arm is modelled hanging, so the barrel points down, from above the wrist to 0.16
        // below it. The muzzle sleeve overlaps its end and runs on to 0.22, where the glowing lens
        // closes it.
        m.On(upper + 1).Use(Steel).Ball(elbow, 0.095f)
            .Use(coat.Dark).Rod(elbow - new Vector3(0, 0.04f, 0), wrist + new Vector3(0, 0.02f, 0), 0.125f, 0.145f, 14, 0.03f)
            .Use(Iron).Rod(wrist + new Vector3(0, 0.04f, 0), wrist - new Vector3(0, 0.16f, 0), 0.095f, sides: 12)
            .Use(IronDark).Rod(wrist - new Vector3(0, 0.10f, 0), wrist - new Vector3(0, 0.22f, 0), 0.12f, sides: 12, bevel: 0.03f)
            .Use(coat.Eye).Ball(wrist - new Vector3(0, 0.222f, 0), new Vector3(0.07f, 0.015f, 0.07f), 1);
    }
}

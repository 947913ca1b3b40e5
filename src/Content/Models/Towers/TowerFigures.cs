/*
 * Makes one figure for each type of tower and hands it out by type. Make joins a hinge, a muzzle
 * and a shaping method from the tower classes into a skeleton, four looks and a set of moves. The
 * bone numbers tie it all together: the shapes draw on them, the skeleton lists its bones in that
 * order, and the clips here move them by the same numbers. A new type needs a field and a line in
 * Of, which otherwise throws.
 */
namespace Content;

/// <summary>The player's towers, each with a look for one to four stars. The game turns and pitches them by joints on these bones.</summary>
public static class TowerFigures
{
    /// <summary>Top turns towards the foe, Gun goes with it and pitches, Slide is thrown back by a shot.</summary>
    public const int Foot = 0, Top = 1, Gun = 2, Slide = 3;

    /// <summary>What else moves: blades, a head, or four propellers from this bone on.</summary>
    public const int Extra = 4;

    /// <summary>Metres, with his hat.</summary>
    private const float Soldier = 2;

    public static readonly Figure MachineGun = Make("Towers/MachineGun", GunTowers.MachineGunAt, new(0, 1.74f, 1.46f), GunTowers.MachineGun, kick: 0.16f);
    public static readonly Figure WatcherTower = Make("Towers/WatcherTower", HighTowers.WatcherAt, default, HighTowers.Watcher, kick: 0);
    public static readonly Figure GrenadeLauncher =
        Make("Towers/GrenadeLauncher", MortarTowers.GrenadeLauncherAt, new(0, 2.26f, 0.44f), MortarTowers.GrenadeLauncher, kick: 0.22f);
    public static readonly Figure FlameThrower =
        Make("Towers/FlameThrower", GunTowers.FlameThrowerAt, new(0, 1.68f, 1.42f), GunTowers.FlameThrower, kick: 0.03f);
    public static readonly Figure SoldierBarrack = Make("Towers/SoldierBarrack", Vector3.Zero, default, HouseTowers.SoldierBarrack, kick: 0);
    public static readonly Figure PillBox = Make("Towers/PillBox", GunTowers.PillBoxAt, new(0, 0.92f, 1.68f), GunTowers.PillBox, kick: 0.14f);
    public static readonly Figure HowitzerCannon =
        Make("Towers/HowitzerCannon", MortarTowers.HowitzerAt, new(0, 2.62f, 2.07f), MortarTowers.Howitzer, kick: 0.5f);
    public static readonly Figure TeslaGun = Make("Towers/TeslaGun", HighTowers.TeslaAt, new(0, 2.92f, 0), HighTowers.Tesla, kick: 0);
    public static readonly Figure KnockBackTower =
        Make("Towers/KnockBackTower", HouseTowers.KnockBackAt, new(0, 1.40f, 0), HouseTowers.KnockBack, kick: 0, HouseTowers.KnockBackHead);
    public static readonly Figure DroneGun =
        Make("Towers/DroneGun", HouseTowers.DroneAt, new(0, 2.26f, 0.94f), HouseTowers.Drone, kick: 0.06f, HouseTowers.Propellers);
    public static readonly Figure MissileLauncher =
        Make("Towers/MissileLauncher", MortarTowers.MissileAt, new(0, 1.95f, 0.55f), MortarTowers.Missile, kick: 0.12f);
    public static readonly Figure LaserGun =
        Make("Towers/LaserGun", HighTowers.LaserAt, new(0, 1.95f, 1.32f), HighTowers.Laser, kick: 0.04f, HighTowers.LaserBlades);

    public static Figure Of(TowerUnitType tower) => tower switch
    {
        TowerUnitType.MachineGun => MachineGun,
        TowerUnitType.WatcherTower => WatcherTower,
        TowerUnitType.PillBox => PillBox,
        TowerUnitType.GrenadeLauncher => GrenadeLauncher,
        TowerUnitType.HowitzerCannon => HowitzerCannon,
        TowerUnitType.FlameThrower => FlameThrower,
        TowerUnitType.DroneGun => DroneGun,
        TowerUnitType.TeslaGun => TeslaGun,
        TowerUnitType.SoldierBarrack => SoldierBarrack,
        TowerUnitType.MissileLauncher => MissileLauncher,
        TowerUnitType.LaserGun => LaserGun,
        TowerUnitType.KnockBackTower => KnockBackTower,
        _ => throw new ArgumentOutOfRangeException(nameof(tower), $"There is no figure of the tower {tower}."),
    };

    /// <summary>Metres to where signs hide neither its top nor the head of whoever stands on it.</summary>
    public static float ClearAbove(TowerUnitType tower) => tower switch
    {
        TowerUnitType.MachineGun => GunTowers.GunnerAt.Y + Soldier,
        TowerUnitType.WatcherTower => HighTowers.WatcherAt.Y + Soldier,
        _ => Of(tower).Model.Bounds.High.Y + 0.3f,
    };

    internal delegate void Shaping(MeshBuilder m, int star);

    /// <summary>
    /// The hinge and the muzzle are both measured from the tower's foot. The kick is in metres; the
    /// number of extras also decides how the figure moves.
    /// </summary>
    private static Figure Make(string name, Vector3 gun, Vector3 muzzle, Shaping build, float kick, params Vector3[] extras)
    {
        // The order must match Foot, Top, Gun, Slide and Extra. Gun hangs from Foot and not from
        // Top, so a turn or shift of Top doesn't reach it and must be given to both. Slide hangs
        // from Gun and follows it. The extras hang from Foot too.
        Bone[] bones =
        [
            new Bone(-1, Vector3.Zero), new Bone(Foot, new Vector3(0, gun.Y, 0)), new Bone(Foot, gun), new Bone(Gun, gun),
            .. extras.Select(static pivot => new Bone(Foot, pivot)),
        ];
        // One model for each star from 1 to 4. The query is lazy and runs when the figure spreads
        // it below. Each model is told the full count of bones, extras included.
        var looks = Enumerable.Range(1, 4).Select(star => new Model($"{name} {star}", m =>
        {
            // Starts on Foot, because the pedestals choose no bone of their own.
            build(m.On(Foot), star);
            m.Shade(fine: 0.6f);
        }) { Bones = bones.Length });
        return new Figure(name, new Skeleton { Bones = bones }, [.. looks])
        {
            // Four extras are taken for propellers, whatever the kick; a tower with any other
            // number shoots if it has a kick and otherwise stands still. Another tower with four
            // extras would therefore fly.
            Muzzle = muzzle, Moves = extras.Length == 4 ? Flying(kick) : kick > 0 ? Shooting(kick) : Moves.Still,
        };
    }

    private static Moves Shooting(float kick) => new()
    {
        Body = [Shot(kick), .. Moves.Still.Body],
    };

    /// <summary>A drone that lies on its tower until it is told to take off.</summary>
    private static Moves Flying(float kick) => new()
    {
        Body =
        [
            new Move(new Clip("TakeOff", 1.2f, static (float phase, ref Pose pose) =>
                Lift(-0.55f * (1 - Beat.Ramp(phase, 0.3f, 1)), ref pose))) { On = "TakeOff", Blend = 0 },
            Shot(kick),
            new Move(new Clip("Hover", 1.5f, static (float phase, ref Pose pose) => Lift(0.05f * Beat.Wave(phase), ref pose)) { Loops = true }),
        ],
    };

    /// <summary>The drone with its gun and its propellers, which the game spins.</summary>
    private static void Lift(float metres, ref Pose pose)
    {
        // Top, Gun and the propellers are siblings under Foot, so each gets the same offset or the
        // drone would come apart; Slide goes along with Gun. The loop needs four extra bones,
        // which Make checks before it chooses Flying. When taking off, the offset goes from -0.55,
        // where the drone lies on its tower, to 0 as the ramp goes from 0 to 1.
        pose[Top].At = pose[Gun].At = new Vector3(0, metres, 0);
        for (var i = Extra; i < Extra + 4; i++)
            pose[i].At = pose[Top].At;
    }

    private static Move Shot(float kick) => new(new Clip("Fire", 0.45f, (float phase, ref Pose pose) =>
    {
        // The factor 1 - phase is 0 at the end, so the gun is back at rest when the clip is over.
        var back = Beat.Knock(phase, 0, 5) * (1 - phase);
        // With a kick of 0.5 and back at 1, Slide goes 0.5 back along Gun's own axis while Top
        // rocks by 6 degrees. Gun doesn't hang from Top, so the rocking leaves the barrel alone.
        pose[Slide].At = new Vector3(0, 0, -kick * back);
        pose[Top].Turn = Beat.Lean(-12 * kick * back);
    })) { On = "Attack", Blend = 0.03f };
}

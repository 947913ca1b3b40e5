/*
 * Defines a tower that lobs a volley of grenades, with one more tube and one more landing point
 * for each star. The kind's Stars hand the landing offsets of a star to its upgrade, while the
 * shape method picks the tubes by the same star, so the two tables must keep equal counts. Recipe
 * builds the node tree with a GrenadeController that throws LauncherGrenade, and the build ends in
 * Lobbing, which takes the finished tower and the node that carries the gun.
 */
using static Content.Paints;
using static Content.TowerLook;

namespace Content;

public static partial class TowerKinds
{
    /// <summary>
    /// Read directly by the initialiser of GrenadeLauncher. Static fields are set in the order they
    /// are written, so this must stay above it, or the hinge would be zero.
    /// </summary>
    private static readonly Vector3 tubesAt = new(0, 1.66f, 0);

    /// <summary>Where the grenades of a volley fall, beside their target: for each star.</summary>
    private static readonly List<Vector3>[] volleys =
    [
        [default],
        [new(-0.9f, 0, 0), new(0.9f, 0, 0)],
        [new(-0.9f, 0, 0), new(0.9f, 0, 0), new(0, 0, 1.2f)],
        [new(-0.9f, 0, -0.9f), new(0.9f, 0, -0.9f), new(-0.9f, 0, 0.9f), new(0.9f, 0, 0.9f)],
    ];

    /// <summary>
    /// The x of the torque runs from -12 to -7 and never crosses zero, while y and z run from -4 to
    /// 4: the tumble about x keeps its direction and the rest varies.
    /// </summary>
    public static readonly Template<Grenade> LauncherGrenade = new("Shots/LauncherGrenade", static () => Ammunition.Thrown(
        new Grenade
        {
            isFlyByTime = false, flySpeed = 9, maxAngularVelocity = 14, torqueRandomVector = new(new(-12, -4, -4), new(-7, 4, 4)),
            isNeedExplosivePush = true, explosionForce = 600,
        },
        Layer.SquadShot, 1.8f, ShotModels.Grenade, ShotEffects.ShellSmoke, BlastEffects.ExplosionSmall));

    /// <summary>One grenade more with each star.</summary>
    public static readonly TowerKind GrenadeLauncher = new(TowerUnitType.GrenadeLauncher)
    {
        Look = new(ShapeGrenadeLauncher) { Hinge = tubesAt, Muzzle = new(0, 2.26f, 0.44f), Kick = 0.22f },
        FlashAbove = 0.35f,
        Steel = [150, 200, 320],
        FirstStar = new(Damage: 57, ShotsPerSecond: 0.5f, Health: 350, Radius: 9, BlindRadius: 2.5f, HalfAngle: 90),
        Stars = new Stars<GrenadeLauncherUpgrades, GrenadeLauncherRemoteUpgradeInfo>(
            static balance => balance.grenadeLauncherUpgradeInfos, static star => new() { landGrenadeOffsets = volleys[star - 1] }) { CountedAs = Icons.Blast },
        VainSkills = NeedBullets,
        Recipe = BuildGrenadeLauncher,
    };

    private static Node BuildGrenadeLauncher(TowerKind kind)
    {
        var post = new Emplacement(kind);
        var turret = post.SideTurret();
        var tower = new LauncherUnit { shotEffect = TowerEffects.Backblast.Once() };
        var gun = post.Part(turret.Children[0], Cradle);
        // The braces after defaultGrenadesOffsets add to the list the controller already has; they
        // don't replace it. With four grenades the three gaps of 0.14 come to 0.42, well inside
        // the 2 seconds between shots.
        var mortar = new GrenadeController
        {
            grenadePrefab = LauncherGrenade, defaultGrenadesOffsets = { Vector3.Zero }, yControlPointsOffset = 0.5f, delayBetweenGrenades = 0.14f,
            fireEffectGenerateInfo = MuzzleEffects.GrenadeLauncher.Once(),
        };
        return Lobbing(post.Stand(tower, turret, post.Muzzle(gun, mortar)), turret.Children[0]);
    }

    /// <summary>As many tubes as stars.</summary>
    private static void ShapeGrenadeLauncher(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        var trim = Pedestal.Trim(star);
        m.On(Top).Use(BlueDark).Drum(new(0, 1.25f, 0), 0.58f, 0.18f, sides: 18);
        foreach (var side in Both.Sides)
        {
            m.Use(Blue.Shiny(0.4f)).Box(new(side * 0.60f, 1.62f, 0), new(0.18f, 0.66f, 0.62f), 0.08f, 0.7f, 2)
                .Use(trim).Drum(new(side * 0.68f, 1.66f, 0), 0.15f, 0.06f, sides: 12, turn: new(0, 0, -side * 90));
        }
        // Offsets across the tilted block, one for each tube. The last arm serves star 4 and would
        // also catch any other number, whereas volleys has just four entries and is indexed by
        // star - 1.
        ReadOnlySpan<Vector2> tubes = star switch
        {
            1 => [Vector2.Zero],
            2 => [new(-0.24f, 0), new(0.24f, 0)],
            3 => [new(-0.25f, -0.15f), new(0.25f, -0.15f), new(0, 0.26f)],
            _ => [new(-0.24f, -0.24f), new(0.24f, -0.24f), new(-0.24f, 0.24f), new(0.24f, 0.24f)],
        };
        var wide = star == 1 ? 1.25f : star == 2 ? 0.74f : 0.68f;
        // The mouth rises ahead, where the grenades go.
        foreach (var at in tubes)
        {
            // Both placements end with their using blocks, so the tilt doesn't reach the grenades
            // drawn below. At star 1 the mouth lies 0.66 * 1.25 - 0.10 = 0.725 from the hinge;
            // tilted by 36 degrees that is 0.59 up and 0.43 ahead, which is where Muzzle in the
            // kind comes from.
            using (m.On(Slide).Place(tubesAt, pitch: 36))
            {
                using (m.Place(new(at.X, -0.10f, at.Y), scale: wide))
                {
                    // The outline climbs the outside to 1.02, turns inward and goes back down to
                    // 0.62, which leaves an open bore 0.40 deep.
                    m.Use(Iron)
                        .Lathe(new(0, -0.36f, 0),
                            [(0, 0), (0.22f, 0.02f), (0.31f, 0.16f), (0.30f, 0.80f), (0.37f, 0.84f), (0.37f, 1.02f), (0.25f, 1.02f), (0.23f, 0.65f),
                            (0, 0.62f)], 18, 0.03f)
                        .Use(trim).Lathe(new(0, 0.10f, 0), [(0.30f, 0), (0.335f, 0.02f), (0.335f, 0.12f), (0.30f, 0.14f)], 18, 0.01f);
                }
            }
        }
        m.On(Foot);
        // Three grenades lie in a row at z -0.78, -0.54 and -0.30. For i = 3 the remainder is 0
        // again, and the extra terms lift it by 0.18 and bring it to z -0.54, on top of the middle
        // one.
        for (var i = 0; i < 4; i++)
        {
            m.Use(Olive).Ball(new(-0.52f + i % 3 * 0.02f, 1.37f + (i == 3 ? 0.18f : 0), -0.78f + i % 3 * 0.24f - (i == 3 ? -0.24f : 0)), 0.13f)
                .Use(Gold)
                .Drum(new(-0.52f + i % 3 * 0.02f, 1.48f + (i == 3 ? 0.18f : 0), -0.78f + i % 3 * 0.24f - (i == 3 ? -0.24f : 0)), 0.04f, 0.05f, sides: 6);
        }
    }
}

/*
 * Defines the tower with a gunner behind a shield, whose gun gains barrels with its stars. The
 * build method sets up a weapon with one barrel, then adds override weapons for the upgrade levels
 * at which the number of barrels changes. BarrelsOf is the one source for that number: both the
 * drawing and the firing points read it, so the bullets leave from the barrels that are seen. The
 * gunner stands beside the gun in the tree, not in it, so he doesn't tilt with it.
 */
using static Content.Paints;
using static Content.TowerLook;

namespace Content;

public static partial class TowerKinds
{
    /// <summary>Its gunner's feet, and the end of its first barrel.</summary>
    private static readonly Vector3 gunnerAt = new(0, 1.28f, -0.62f), barrelEnd = new(0, 1.74f, 1.46f);

    /// <summary>
    /// The three differ only in their tracer; the force is 1400 throughout, and the damage comes
    /// from the kind. They must stay above MachineGun, which reads the heavy and the golden one
    /// while the class initialises and would otherwise get null.
    /// </summary>
    public static readonly Template<Bullet>
        MachineGunBullet = new("Shots/TowerBullet", static () =>
            Ammunition.Straight(new Bullet { force = 1400 }, Layer.SquadShot, new Tracer { Length = 1.5f, Width = 0.07f, Colour = 0xFFB030 })),
        HeavyMachineGunBullet = new("Shots/HeavyTowerBullet", static () =>
            Ammunition.Straight(new Bullet { force = 1400 }, Layer.SquadShot, new Tracer { Length = 1.8f, Width = 0.09f, Colour = 0xFF8418, Brightness = 2 })),
        GoldenMachineGunBullet = new("Shots/GoldenTowerBullet", static () =>
            Ammunition.Straight(new Bullet { force = 1400 }, Layer.SquadShot,
                new Tracer { Length = 2.2f, Width = 0.1f, Colour = 0xFFE87A, Brightness = 2.2f }));

    /// <summary>The first one: never wrong, never great.</summary>
    public static readonly TowerKind MachineGun = new(TowerUnitType.MachineGun)
    {
        Look = new(ShapeMachineGun) { Hinge = new(0, 1.72f, 0.15f), Muzzle = barrelEnd, Kick = 0.16f },
        CrewAt = gunnerAt,
        Steel = [100, 150, 250],
        Heavy = HeavyMachineGunBullet,
        Golden = (GoldenMachineGunBullet, MuzzleEffects.GoldenMachineGun),
        FirstStar = new(Damage: 13, ShotsPerSecond: 4, Health: 300, Radius: 7, HalfAngle: 90),
        Recipe = BuildMachineGun,
    };

    private static Node BuildMachineGun(TowerKind kind)
    {
        var post = new Emplacement(kind);
        var turret = post.SideTurret();
        var ahead = turret.Children[0];
        // The weather is read when a tower is built, not when the kind is made, so the level's
        // weather must be known by then.
        var gunner = new ArmedPerson(SoldierFigures.Gunner.In(LevelManager.Weather));
        var gun = post.Part(ahead, Cradle);
        var tower = new MachineGunUnit
        {
            machineGunAnimator = post.Data.Animator, soldierModelTransform = gunner.Model, soldierRotationController = gunner.Spine,
            transformToPlaceSoldier = post.Place(ahead, gunnerAt), runLegAngle = 70, ragdoll = post.Man(gunner, gunnerAt),
        };
        // Animator and animator are two members that differ only in case. The unit above has
        // already taken the first when this line sets the second to the gunner's.
        post.Data.animator = gunner.Animator;
        var node = post.Stand(tower, turret, post.Muzzle(gun, Firing(MachineGunBullet), MuzzleEffects.MachineGun), gun);
        // The keys are one less than the star: level 1 is star 2 with two barrels, level 3 is star
        // 4 with three. Star 3 has the same two barrels as star 2, so level 2 has no entry. If
        // BarrelsOf changes at another star, these keys must follow.
        node.Components.Add(new UpgradesOverrideUnitComponent { unitOverridesByUpgradeLevel = { [1] = WithBarrelsOf(2), [3] = WithBarrelsOf(4) } });
        return node;

        // Makes a weapon with one firing point for each barrel: star 2 gives x -0.12 and 0.12 at
        // barrelEnd. The weapon and the override that names it go on one node under the gun, so
        // they move with it.
        UnitOverridesInfo WithBarrelsOf(int star)
        {
            var weapon = new BarrelsInTurn
            {
                bulletPrefab = MachineGunBullet, isNeedHaptic = false,
                Barrels = [.. BarrelsOf(star).Select(aside => post.Place(gun, barrelEnd + new Vector3(aside, 0, 0)))],
            };
            var instead = new UnitOverridesInfo { baseBulletController = weapon };
            var place = post.Place(gun, barrelEnd);
            place.Components.Add(weapon, instead);
            return instead;
        }
    }

    /// <summary>How far to the side each one lies.</summary>
    private static float[] BarrelsOf(int star) => star == 1 ? [0] : star < 4 ? [-0.12f, 0.12f] : [-0.20f, 0, 0.20f];

    private static void ShapeMachineGun(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        var trim = Pedestal.Trim(star);
        m.On(Top).Use(BlueDark).Drum(new(0, 1.26f, 0), 0.46f, 0.16f, sides: 18).Use(Iron).Drum(new(0, 1.40f, 0.10f), 0.16f, 0.22f, 0.12f, 12);
        // The shield leaves the gunner's head free.
        m.Use(Blue.Shiny(0.4f)).Box(new(0, 1.86f, 0.46f), new(1.14f, 0.72f, 0.13f), 0.06f, smooth: 2, turn: new(-10, 0, 0));
        // The first Box has no Use of its own: it takes the blue set before the loop, and the Use
        // at the end of the body sets blue again for the other side. Without that the second plate
        // would get the trim colour.
        foreach (var side in Both.Sides)
        {
            m.Box(new(side * 0.66f, 1.82f, 0.32f), new(0.40f, 0.62f, 0.12f), 0.05f, smooth: 2, turn: new(-10, side * 38, 0))
                .Use(trim).Box(new(side * 0.40f, 2.16f, 0.42f), new(0.30f, 0.08f, 0.17f), 0.03f).Use(Blue.Shiny(0.4f));
        }
        m.Use(star > 2 ? Gold : White).Slab(new(-0.34f, 1.90f, 0.55f), MeshBuilder.Star(0.16f), 0.05f, 0.015f, new(-10, 0, 0));
        m.On(Cradle).Use(Iron).Box(new(0, 1.72f, 0.02f), new(0.34f, 0.30f, 0.62f), 0.08f, smooth: 2)
            .Use(IronDark).Rod(new(-0.13f, 1.74f, -0.26f), new(-0.13f, 1.93f, -0.32f), 0.035f).Rod(new(0.13f, 1.74f, -0.26f), new(0.13f, 1.93f, -0.32f), 0.035f)
            .Use(Olive).Box(new(-0.32f, 1.62f, 0.05f), new(0.26f, 0.32f, 0.40f), 0.05f)
            .Use(Gold).Tube([new(-0.28f, 1.80f, 0.05f), new(-0.20f, 1.92f, 0.05f), new(-0.08f, 1.86f, 0.05f)], 0.055f, 6);
        // Only the barrels go on Slide; the receiver stays on Cradle, so the barrels can kick back
        // without it. Their tips end at z 1.44, just short of barrelEnd at 1.46.
        m.On(Slide);
        foreach (var x in BarrelsOf(star))
        {
            m.Use(Iron).Rod(new(x, 1.74f, 0.30f), new(x, 1.74f, 1.28f), 0.085f, sides: 12)
                .Use(IronDark).Rod(new(x, 1.74f, 1.16f), new(x, 1.74f, 1.44f), 0.12f, sides: 12, bevel: 0.03f)
                .Use(trim).Rod(new(x, 1.74f, 0.74f), new(x, 1.74f, 0.84f), 0.108f, sides: 12);
        }
    }
}

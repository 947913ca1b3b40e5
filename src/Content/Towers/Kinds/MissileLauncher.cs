/*
 * Defines a tower that throws four missiles one after another from an open rack. The cells table
 * ties it together: it gives the number of missiles, their starting points and so the places where
 * the rack needs room. The missiles in the rack are not part of the mesh; the unit gets a separate
 * template that shows the same model as the flying shot. As with the other throwing towers, the
 * finished node goes through Lobbing with the turret.
 */
using static Content.Paints;
using static Content.TowerLook;

namespace Content;

public static partial class TowerKinds
{
    /// <summary>
    /// The hinge of the rack and the origin of the cells. It must stay above MissileLauncher, whose
    /// initialiser reads it.
    /// </summary>
    private static readonly Vector3 rackAt = new(0, 1.95f, -0.05f);

    /// <summary>Where the missiles lie, from the hinge of the rack.</summary>
    private static readonly Vector3[] cells = [new(-0.24f, 0.16f, 0.15f), new(0.24f, 0.16f, 0.15f), new(-0.24f, -0.22f, 0.15f), new(0.24f, -0.22f, 0.15f)];

    public static readonly Template<Grenade> Missile = new("Shots/Missile", static () => Ammunition.Thrown(
        new Grenade { isFlyByTime = false, flySpeed = 10, isNeedFollowRotation = true, isNeedExplosivePush = true, explosionForce = 600 },
        Layer.SquadShot, 1.8f, ShotModels.TowerMissile, ShotEffects.RocketSmoke, BlastEffects.ExplosionSmall));

    /// <summary>
    /// Only a picture, without a Grenade component, so it can't fly or explode. It shares its model
    /// with Missile, so the one in the cell and the one in the air look alike.
    /// </summary>
    private static readonly Template<Node> loadedMissile = new("Towers/LoadedMissile", static () =>
        new Node { Components = { new ModelView { Model = ShotModels.TowerMissile } } });

    /// <summary>Empties its rack one by one, and fills it again.</summary>
    public static readonly TowerKind MissileLauncher = new(TowerUnitType.MissileLauncher)
    {
        Look = new(ShapeMissileLauncher) { Hinge = rackAt, Muzzle = new(0, 1.95f, 0.55f), Kick = 0.12f },
        Steel = [300, 390, 620],
        FirstStar = new(Damage: 110, ShotsPerSecond: 0.25f, Health: 400, Radius: 12, BlindRadius: 3, HalfAngle: 90),
        VainSkills = NeedBullets,
        Recipe = BuildMissileLauncher,
    };

    private static Node BuildMissileLauncher(TowerKind kind)
    {
        var post = new Emplacement(kind);
        var turret = post.Turret();
        var rack = post.Part(turret, Cradle);
        // The count comes from cells, but the four landing offsets are written out, so a new cell
        // needs a new offset as well. They run in the same order as the cells: left, right, left,
        // right. Three gaps of 0.18 make 0.54, a small part of the 4 seconds between volleys.
        var missiles = new GrenadeController
        {
            grenadePrefab = Missile, defaultGrenadesCount = cells.Length, delayBetweenGrenades = 0.18f, yControlPointsOffset = 0.4f,
            defaultGrenadesOffsets = { new(-0.9f, 0, -0.9f), new(0.9f, 0, -0.9f), new(-0.9f, 0, 0.9f), new(0.9f, 0, 0.9f) },
            fireEffectGenerateInfo = MuzzleEffects.Missile.Once(),
        };
        // The points hang on the rack and so tilt with it. The first cell becomes (-0.24, 2.11,
        // 0.10).
        foreach (var cell in cells)
            missiles.startGrenadeTransforms.Add(post.Place(rack, rackAt + cell));
        var tower = new MissileLauncherUnit
        {
            launcherTransformForXRotation = rack, launcherRocketVisualPrefab = loadedMissile, shotEffect = TowerEffects.Backblast.Once(),
        };
        return Lobbing(post.Stand(tower, turret, post.Muzzle(rack, missiles)), turret);
    }

    /// <summary>A rack for four missiles, which are pictures of their own: each that is thrown leaves its cell empty.</summary>
    private static void ShapeMissileLauncher(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        var trim = Pedestal.Trim(star);
        m.On(Top).Use(BlueDark).Drum(new(0, 1.25f, 0), 0.60f, 0.18f, sides: 18).Use(Iron).Drum(new(0, 1.38f, 0), 0.26f, 0.30f, 0.20f, 14);
        foreach (var side in Both.Sides)
            m.Use(Blue.Shiny(0.4f)).Box(new(side * 0.62f, 1.80f, -0.05f), new(0.14f, 0.72f, 0.50f), 0.06f, 0.7f, 2);
        // Roof at 2.34, shelf at 1.94 and floor at 1.54 leave two rows, for the missiles at y 2.11
        // and 1.73; the upright plate parts left from right. There is a back wall but no front,
        // because the missiles leave that way. The rack ends at z 0.53, just behind the muzzle at
        // 0.55.
        m.On(Slide)
            .Use(Blue.Shiny(0.4f)).Box(new(0, 2.34f, -0.05f), new(1.06f, 0.10f, 1.16f), 0.05f, smooth: 2)
            .Box(new(0, 1.54f, -0.05f), new(1.06f, 0.10f, 1.16f), 0.05f, smooth: 2)
            .Use(BlueDark).Box(new(0, 1.94f, -0.05f), new(1.04f, 0.07f, 1.12f), 0.03f).Box(new(0, 1.94f, -0.05f), new(0.07f, 0.82f, 1.12f), 0.03f)
            .Box(new(0, 1.94f, -0.58f), new(1.00f, 0.80f, 0.07f), 0.03f);
        foreach (var side in Both.Sides)
        {
            m.Use(Blue.Shiny(0.4f)).Box(new(side * 0.50f, 1.94f, -0.05f), new(0.09f, 0.86f, 1.16f), 0.04f, smooth: 2)
                .Use(trim).Box(new(side * 0.50f, 2.34f, 0.50f), new(0.14f, 0.15f, 0.12f), 0.04f)
                .Box(new(side * 0.50f, 1.55f, 0.50f), new(0.14f, 0.15f, 0.12f), 0.04f);
        }
        m.Use(star > 2 ? Gold : White).Slab(new(0, 2.41f, -0.05f), MeshBuilder.Star(0.30f), 0.07f, 0.02f, new(-90, 0, 0));
        if (star == 4)
            m.Use(Spark).Box(new(0, 2.41f, 0.46f), new(0.70f, 0.05f, 0.06f), 0.02f);
    }
}

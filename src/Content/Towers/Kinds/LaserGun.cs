/*
 * Defines a tower that holds a beam on its target instead of firing bullets. LaserBeam makes the
 * beam, LaserBulletController in the muzzle uses it, and LaserGunUnit tilts the cradle and spins
 * the blades. The blades are a part within the cradle, so they follow its tilt while they turn
 * about their own axis. Their pivot is one shared constant, used by the kind as well as by the
 * drawing.
 */
using static Content.Paints;
using static Content.TowerLook;

namespace Content;

public static partial class TowerKinds
{
    /// <summary>
    /// Must stay above LaserGun, whose initialiser reads it; the blades would otherwise turn about
    /// the zero point.
    /// </summary>
    private static readonly Vector3 bladesAt = new(0, 1.95f, 0.60f);

    public static readonly Template<LaserBullet> LaserBeam = new("Shots/LaserBeam", static () =>
    {
        // One Beam is used twice: as the component of the child node that is switched on and off,
        // and as the renderer whose texture is tiled. It is made inside the lambda, so two laser
        // shots don't share it.
        var beam = new Beam();
        var light = new Node("Light") { Components = { beam } };
        return new Node { Components = { new LaserBullet { activateLaserObject = light, tilingMeshRenderers = { beam } } }, Children = { light } };
    });

    /// <summary>Never misses, and never lets go.</summary>
    public static readonly TowerKind LaserGun = new(TowerUnitType.LaserGun)
    {
        Look = new(ShapeLaserGun) { Hinge = new(0, 1.95f, 0.10f), Muzzle = new(0, 1.95f, 1.32f), Kick = 0.04f, Extras = [bladesAt] },
        Steel = [300, 390, 620],
        FirstStar = new(Damage: 26, ShotsPerSecond: 5, Health: 400, Radius: 9),
        VainSkills = [.. NeedBullets, SkillType.ManyShootsInUnits],
        Recipe = BuildLaserGun,
    };

    private static Node BuildLaserGun(TowerKind kind)
    {
        var post = new Emplacement(kind);
        var turret = post.Turret();
        var laser = post.Part(turret, Cradle);
        var tower = new LaserGunUnit
        {
            transformForXRotation = laser, bladesTransform = post.Part(laser, Extra),
            rotateBladesSpeed = 900, speedForStartBladesTwist = 90, startStopRotateBladesInfo = new(0.8f, 0) { ease = Ease.InOutSine },
        };
        var node = post.Stand(tower, turret, post.Muzzle(laser, new LaserBulletController { laserBulletPrefab = LaserBeam }, MuzzleEffects.Laser));
        // Set after Stand, so that it holds whatever Stand has set on the unit.
        tower.checkYPositionForRange = true;
        return node;
    }

    /// <summary>A lens on a turning fork, with blades that spin up.</summary>
    private static void ShapeLaserGun(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        Paint trim = Pedestal.Trim(star), beam = ((Paint)0xFF5A8A).Lit(1);
        m.On(Top).Use(BlueDark).Drum(new(0, 1.25f, 0), 0.56f, 0.20f, sides: 18);
        foreach (var side in Both.Sides)
        {
            m.Use(Blue.Shiny(0.4f)).Box(new(side * 0.54f, 1.76f, 0), new(0.18f, 0.84f, 0.54f), 0.08f, 0.7f, 2)
                .Use(trim).Drum(new(side * 0.62f, 1.95f, 0.10f), 0.17f, 0.08f, sides: 12, turn: new(0, 0, -side * 90));
        }
        m.On(Slide).Use(White.Shiny(0.5f)).Box(new(0, 1.95f, 0.02f), new(0.72f, 0.56f, 1.02f), 0.22f, smooth: 3)
            .Use(Blue.Shiny(0.4f)).Box(new(0, 2.22f, -0.10f), new(0.24f, 0.12f, 0.86f), 0.05f, smooth: 2)
            .Use(Iron).Rod(new(0, 1.95f, 0.45f), new(0, 1.95f, 1.15f), 0.10f, sides: 12).Use(beam).Ball(new(0, 1.95f, 1.20f), 0.15f, 3)
            .Use(trim).Rod(new(0, 1.95f, 0.98f), new(0, 1.95f, 1.12f), 0.17f, sides: 14);
        if (star > 2)
            m.Use(beam).Box(new(-0.37f, 1.95f, 0), new(0.04f, 0.10f, 0.70f), 0.02f).Box(new(0.37f, 1.95f, 0), new(0.04f, 0.10f, 0.70f), 0.02f);
        m.On(Extra);
        // Star 1 has three blades 120 degrees apart, star 4 has six at 60. A blade reaches from
        // 0.10, the radius of the barrel, out to 0.50. The pivot at z 0.60 keeps the slanted
        // blades just clear of the body, which ends at z 0.53.
        for (var i = 0; i < 2 + star; i++)
        {
            using (m.Place(bladesAt, roll: i * 360f / (2 + star)))
                m.Use(trim).Box(new(0, 0.30f, 0), new(0.13f, 0.40f, 0.06f), 0.02f, 0.6f, turn: new(0, 28, 0));
        }
    }
}

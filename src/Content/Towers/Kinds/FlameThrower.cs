/*
 * Defines a tower that burns foes in a box of fire ahead of it instead of shooting bullets. The
 * static kind holds the numbers and two methods that run later: Recipe builds the node tree, and
 * Look draws the model for a given star. The two meet only through part names and coordinates, so
 * the hinge and muzzle must follow what is drawn: the burning tip sits at z 1.40 and the muzzle
 * just ahead of it at 1.42.
 */
using static Content.Paints;
using static Content.TowerLook;

namespace Content;

public static partial class TowerKinds
{
    /// <summary>Burns all in its flame at once, and they go on burning.</summary>
    public static readonly TowerKind FlameThrower = new(TowerUnitType.FlameThrower)
    {
        Look = new(ShapeFlameThrower) { Hinge = new(0, 1.68f, 0.20f), Muzzle = new(0, 1.68f, 1.42f), Kick = 0.03f },
        Steel = [150, 200, 320],
        FirstStar = new(Damage: 14, ShotsPerSecond: 2, Health: 450, Radius: 4.5f, HalfAngle: 70),
        VainSkills = [.. NeedBullets, SkillType.ManyShootsInUnits],
        Recipe = BuildFlameThrower,
    };

    private static Node BuildFlameThrower(TowerKind kind)
    {
        var post = new Emplacement(kind);
        var turret = post.SideTurret();
        var gun = post.Part(turret.Children[0], Cradle);
        // The box is 4.5 long and its offset is half of that, 2.25, so it begins at the gun and
        // ends at the first star's Radius. At 2 shots a second the next one comes after 0.5,
        // before the 0.9 of maxActiveTime is over.
        var flame = new FlameController
        {
            flameMask = LayerMask.Foes, flameSize = new Vector3(1.6f, 1.5f, 4.5f), flameOffset = new Vector3(0, 0, 2.25f),
            maxActiveTime = 0.9f, delayForDamage = 0.7f, // each shot keeps it burning, and strikes once
            poisonsCount = 1, poisonEffectGenerationInfo = FireEffects.Burning.Lasting(),
        };
        var muzzle = post.Muzzle(gun, flame, FireEffects.FlameJet);
        // The Gun is found on the node that Muzzle returns, and Muzzle itself needs the flame, so
        // this link can only be made afterwards.
        flame.connectedGun = muzzle.Get<Gun>();
        var node = post.Stand(new FlameThrowerGunUnit(), turret, muzzle, gun);
        node.Need<AngledTower>().fireVariation = 0; // or the flame stutters
        return node;
    }

    private static void ShapeFlameThrower(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        var trim = Pedestal.Trim(star);
        m.On(Top).Use(BlueDark).Drum(new(0, 1.25f, 0), 0.50f, 0.20f, sides: 18)
            .Use(Blue.Shiny(0.4f)).Box(new(0, 1.66f, 0.02f), new(0.70f, 0.54f, 0.90f), 0.17f, 0.86f, 3);
        // One tank on either side. The coloured band has radius 0.268 against the tank's 0.26, so
        // it shows outside the wall instead of sinking into it.
        foreach (var side in Both.Sides)
        {
            m.Use(Orange.Shiny(0.5f))
                .Lathe(new(side * 0.34f, 1.42f, -0.58f), [(0, 0), (0.20f, 0.03f), (0.26f, 0.14f), (0.26f, 0.72f), (0.20f, 0.84f), (0, 0.88f)], 16, 0.05f)
                .Use(Steel).Drum(new(side * 0.34f, 2.28f, -0.58f), 0.07f, 0.10f)
                .Use(star > 2 ? Gold : White).Drum(new(side * 0.34f, 1.78f, -0.58f), 0.268f, 0.12f, sides: 16, bevel: 0.01f);
        }
        m.Use(IronDark).Tube([new(0.34f, 2.34f, -0.58f), new(0.30f, 2.44f, -0.30f), new(0.10f, 2.20f, 0.10f), new(0, 1.86f, 0.26f)], 0.055f);
        if (star == 4)
            m.Use(Fire).Ball(new(0, 1.98f, -0.05f), new Vector3(0.15f, 0.10f, 0.15f));
        m.On(Slide).Use(Iron).Rod(new(0, 1.68f, 0.36f), new(0, 1.68f, 1.12f), 0.14f, sides: 14)
            .Use(trim).Rod(new(0, 1.68f, 1.02f), new(0, 1.68f, 1.40f), 0.14f, 0.27f, 16, 0.03f)
            .Use(Fire).Ball(new(0, 1.68f, 1.40f), new Vector3(0.17f, 0.17f, 0.05f)).Use(Copper).Rod(new(0, 1.52f, 0.40f), new(0, 1.52f, 0.92f), 0.05f);
    }
}

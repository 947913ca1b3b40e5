/*
 * Defines a tower that strikes the ground and throws back the foes around it, without aiming. The
 * shape method draws the ram on the Extra part, and the build method gives that same part to the
 * unit as the head it lifts, turns and drops. Everything else stays on the fixed body, and so does
 * the muzzle with the ForcedZoneBulletController that deals the blow.
 */
using static Content.Paints;
using static Content.TowerLook;

namespace Content;

public static partial class TowerKinds
{
    /// <summary>Hurts little, but sends everybody back where he came from.</summary>
    public static readonly TowerKind KnockBackTower = new(TowerUnitType.KnockBackTower)
    {
        Look = new(ShapeKnockBackTower) { Hinge = new(0, 1.60f, 0), Muzzle = new(0, 1.40f, 0), Extras = [new(0, 2.05f, 0)] },
        Steel = [200, 260, 420],
        FirstStar = new(Damage: 90, ShotsPerSecond: 0.25f, Health: 800, Radius: 5),
        VainSkills = [.. NeedBullets, SkillType.ManyShootsInUnits],
        Recipe = BuildKnockBackTower,
    };

    private static Node BuildKnockBackTower(TowerKind kind)
    {
        var post = new Emplacement(kind);
        var ram = new ForcedZoneBulletController { explosionForce = 4500, newThreshHoldForMovableUnits = 2, checkCollisionsMask = LayerMask.Foes };
        // The curve covers 0.9 of the rise in the first 0.8 of the time and then slows. The drop
        // and the turn back share the duration 0.12 and the same easing, so they end together;
        // change one alone and the ram would still be turning, or falling, when the other is done.
        var tower = new KnockBackTowerUnit
        {
            isForceAttackWithoutRotation = true, headTransform = post.Part(post.Body, Extra),
            shotEffectGenerationInfo = TowerEffects.ShockWave.Once(post.Model),
            yHeadAttackKickDurationPercent = 0.3f, yHeadOffsetForAttack = 0.6f, headUpLocalEulerAngles = new Vector3(0, 120, 0),
            yHeadAttackCurve = Curve.Through((0, 0), (0.8f, 0.9f), (1, 1)),
            yHeadAttackDownAnimationInfo = new(0.12f, 0) { ease = Ease.InQuad }, yHeadAttackDownRotateAnimationInfo = new(0.12f, 0) { ease = Ease.InQuad },
        };
        return post.Stand(tower, post.SideTurret(), post.Muzzle(post.Body, ram));
    }

    /// <summary>A ram that rises as it loads and strikes the ground.</summary>
    private static void ShapeKnockBackTower(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        var trim = Pedestal.Trim(star);
        m.Use(BlueDark).Drum(new(0, 1.25f, 0), 0.66f, 0.18f, sides: 18);
        // Four posts at 45, 135, 225 and 315 degrees, 0.50 from the middle. The ram narrows from
        // 0.56 to 0.40 above y 2.02, so at rest the posts come out of its shoulder at about y 2.15
        // and look like its guides.
        for (var i = 0; i < 4; i++)
        {
            using (m.Place(Vector3.Zero, i * 90 + 45))
                m.Use(Iron).Rod(new(0, 1.36f, 0.50f), new(0, 2.45f, 0.50f), 0.065f).Use(trim).Ball(new(0, 2.48f, 0.50f), 0.10f, 2);
        }
        // Whatever is drawn from here on moves with the ram, so nothing that should stand still
        // may follow.
        m.On(Extra)
            .Use(Blue.Shiny(0.45f))
            .Lathe(new(0, 1.50f, 0), [(0, 0), (0.74f, 0), (0.82f, 0.12f), (0.80f, 0.34f), (0.56f, 0.52f), (0.40f, 0.86f), (0, 0.90f)], 20, 0.05f)
            .Use(trim).Lathe(new(0, 1.60f, 0), [(0.78f, 0), (0.87f, 0.03f), (0.87f, 0.14f), (0.78f, 0.17f)], 20, 0.02f)
            .Slab(new(0, 2.43f, 0), MeshBuilder.Star(0.26f), 0.09f, 0.02f, new(-90, 0, 0))
            .Use(star == 4 ? Spark : Orange.Lit(0.5f)).Lathe(new(0, 1.98f, 0), [(0.54f, 0), (0.60f, 0.02f), (0.57f, 0.09f), (0.50f, 0.10f)], 20, 0.01f);
    }
}

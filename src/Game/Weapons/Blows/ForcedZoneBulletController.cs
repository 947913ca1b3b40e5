namespace Game;

/// <summary>A shock wave: hurts everybody around its character and throws them back.</summary>
public sealed class ForcedZoneBulletController : BaseBulletController
{
    private const int MostColliders = 15;

    /// <summary>Whoever is thrown off his route is content to come so near to its next point, in metres.</summary>
    public float newThreshHoldForMovableUnits;
    public float explosionForce;
    public uint checkCollisionsMask;

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        var (centre, radius) = (character.AttackActivator.Position, character.AttackActivator.Radius);
        var blast = centre with { Y = targetUnit?.GetCenterUnitPosition(Vector3.Zero).Y ?? centre.Y };
        var push = (blast - Node.Position).ToDirection();
        using var reached = Reached.Around(centre, radius, checkCollisionsMask, MostColliders, byBody: true);
        foreach (var victim in reached)
        {
            if (!victim.Exists())
                continue;
            victim.Affected.BulletCollided(connectedCharacter, bulletDamage, isCritical);
            victim.Affected.Explode(explosionForce, push, blast, radius, true);
            (victim.Affected as IPathFollower)?.ChangeThreshHoldForNextCurrentPoint(newThreshHoldForMovableUnits);
        }
        return true;
    }
}

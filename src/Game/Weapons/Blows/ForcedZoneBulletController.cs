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
        using var reached = Reached.Around(centre, radius, checkCollisionsMask, MostColliders, byBody: true);
        foreach (var victim in reached)
        {
            if (!victim.Exists())
                continue;
            victim.Affected.BulletCollided(connectedCharacter, bulletDamage, isCritical);
            var back = WayBack(victim, centre); // as hard at the edge as in the middle
            victim.Affected.Explode(explosionForce, back, victim.Position - back * radius, float.PositiveInfinity, true);
            (victim.Affected as IPathFollower)?.ChangeThreshHoldForNextCurrentPoint(newThreshHoldForMovableUnits);
        }
        return true;
    }

    /// <summary>Away from the character, but above all back along his road: also whoever has passed must come again.</summary>
    private static Vector3 WayBack(Victim victim, Vector3 centre)
    {
        var ahead = (victim.Affected as IMovableUnit)?.MoveDirection ?? Vector3.Zero;
        return (((victim.Position - centre).ToDirection() - 2 * ahead) with { Y = 0 }).ToDirection();
    }
}

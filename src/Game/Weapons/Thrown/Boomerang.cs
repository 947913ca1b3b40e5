namespace Game;

/// <summary>Hits whatever it passes, on the way out and on the way back. Walls turn it back.</summary>
public sealed class Boomerang : BaseBoomerang, ITouched
{
    /// <summary>Hits that one target takes from one throw.</summary>
    public int maxHitsToUnit = 2;

    private readonly Dictionary<IAffectedByBullet, int> hitedUnits = [];

    public override void Initialize(bool isCritical, Node? catchTransform)
    {
        base.Initialize(isCritical, catchTransform);
        hitedUnits.Clear();
    }

    void ITouched.Entered(Collider own, Collider other)
    {
        if (other.Node.IsInLayerMask(ignoreLayerMask))
            return;
        PlayHitEffect();
        if (other.FindAffected() is not { } struck)
        {
            if (!other.IsTrigger)
                flyState = FlyState.Return;
            return;
        }
        var hits = hitedUnits[struck] = hitedUnits.GetValueOrDefault(struck) + 1;
        if (hits <= maxHitsToUnit)
            struck.BulletCollided(owner, hitDamage, isCritical);
    }
}

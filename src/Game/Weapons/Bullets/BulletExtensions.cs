namespace Game;

public static class BulletExtensions
{
    /// <summary>Whoever is struck with this collider: the one on the node of its body, if it has one.</summary>
    public static IAffectedByBullet? FindAffected(this Collider collider) => (collider.Body?.Node ?? collider.Node).Get<IAffectedByBullet>();

    /// <summary>A hit that is seen: once, from its pool and back.</summary>
    public static void ShowHit(this ITemplate<EffectHandler>? effect, Vector3 position, Quaternion rotation)
    {
        if (effect is not null)
            EffectGenerationInfo.TakeFromPool(effect, position, rotation)?.PlayEffect(isNeedStoreInPool: true);
    }
}

namespace Game;

public static class BulletExtensions
{
    /// <summary>Whoever is struck with this collider: the one on the node of its body, if it has one.</summary>
    public static IAffectedByBullet? FindAffected(this Collider collider) => (collider.Body?.Node ?? collider.Node).Get<IAffectedByBullet>();
}

namespace Game;

/// <summary>Leaves burning ground where it strikes.</summary>
public sealed class FireBullet : Bullet
{
    public required ITemplate<FireZone> fireZonePrefab;

    protected override void OnCollided() => Pool.Take(fireZonePrefab, Node.Position).Explode(Node.Position);
}

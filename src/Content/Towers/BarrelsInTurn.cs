namespace Content;

/// <summary>A gun of several barrels: each shot leaves the next one.</summary>
internal sealed class BarrelsInTurn : BulletController
{
    private int next;

    public required Node[] Barrels { get; init; }

    public override Bullet? FireBullet(
        Vector3 position, Vector3 direction, BaseUnit? character, float bulletDamage, bool isCritical, float bulletRange, float angle)
    {
        next = (next + 1) % Barrels.Length;
        return base.FireBullet(Barrels[next].Position, direction, character, bulletDamage, isCritical, bulletRange, angle);
    }
}

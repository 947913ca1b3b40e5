namespace Game;

/// <summary>An ordinary gun: one bullet, or a fan of them.</summary>
public class BulletController : BaseBulletController
{
    public ITemplate<Bullet>? bulletPrefab;

    /// <summary>Seconds between the order and the shot.</summary>
    public float delayForShot;
    public bool isNeedHaptic = true;

    /// <summary>Degrees between the outermost bullets. A single one is turned by all of them.</summary>
    public float scatterAngle;
    public int bulletsCount = 1;

    /// <summary>Bullets look the way they fly.</summary>
    public bool shouldCalculateAngleByForwardAxis = true;

    public event Action<Bullet>? OnBulletFired;

    public override int BulletsCount => bulletsCount;

    public override void Initialize(BaseCharacter character)
    {
        base.Initialize(character);
        CurrentBulletPrefab ??= bulletPrefab;
    }

    /// <summary>True also when the shot is still to come.</summary>
    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        if (Utils.IsApproximatelyZero(delayForShot))
        {
            Fire(direction, bulletDamage, character, bulletRange, isCritical);
            return true;
        }
        Tweens.Delay(delayForShot, (gun: this, direction, bulletDamage, character, bulletRange, isCritical), static shot =>
        {
            if (shot.character.IsAlive)
                shot.gun.Fire(shot.direction, shot.bulletDamage, shot.character, shot.bulletRange, shot.isCritical);
        }).LinkTo(Node);
        return true;
    }

    public void Fire(Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        for (var i = 0; i < Math.Max(1, bulletsCount); i++)
        {
            var share = bulletsCount > 1 ? (float)i / (bulletsCount - 1) - 0.5f : 1;
            if (FireBullet(Node.Position, direction, character, bulletDamage, isCritical, bulletRange, scatterAngle * share) is { } bullet)
                BulletFired(bullet);
        }
    }

    /// <param name="angle">to the side, in degrees</param>
    public virtual Bullet? FireBullet(
        Vector3 position, Vector3 direction, BaseUnit? character, float bulletDamage, bool isCritical, float bulletRange, float angle)
    {
        if (CurrentBulletPrefab is not { } prefab)
            return null;
        direction = direction.ToDirection().RotatePointByYAxis(float.DegreesToRadians(angle));
        var bullet = (Bullet)Pool.Take(prefab, position, shouldCalculateAngleByForwardAxis ? Turning.Towards(direction) : Quaternion.Identity);
        bullet.Initialize(character, isCritical, isNeedHaptic);
        bullet.Fire(direction, bulletDamage, character, bulletRange);
        return bullet;
    }

    protected virtual void BulletFired(Bullet bullet) => OnBulletFired?.Invoke(bullet);
}

namespace Game;

/// <summary>An ordinary gun.</summary>
public class BulletController : BaseBulletController
{
    public ITemplate<Bullet>? bulletPrefab;
    public float delayForShot;
    public bool isNeedHaptic = true;
    public float scatterAngle;
    public int bulletsCount = 1;

    public override ITemplate<BaseBullet>? CurrentBulletPrefab { get; set; }
    public override int BulletsCount => bulletsCount;

    public override void Initialize(BaseCharacter character)
    {
        base.Initialize(character);
        CurrentBulletPrefab ??= bulletPrefab;
    }

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical) => true;
}

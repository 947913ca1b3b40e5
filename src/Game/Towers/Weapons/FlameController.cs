namespace Game;

/// <summary>Burns whatever is in front of it.</summary>
public class FlameController : BaseBulletController
{
    public override ITemplate<BaseBullet>? CurrentBulletPrefab { get; set; }
    public override int BulletsCount => 1;

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical) => true;

    public void StopAttack() { }
}

namespace Game;

/// <summary>Fires several guns as one.</summary>
public class MultipleGunsBulletsController : BaseBulletController
{
    public List<GunBulletController> allControllers = [];

    public override ITemplate<BaseBullet>? CurrentBulletPrefab { get; set; }
    public override int BulletsCount => allControllers.Count;

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical) => true;

    public void ForceFire(float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical) { }

    public void StopAttack() { }

    public void ForceStopAttack() { }
}

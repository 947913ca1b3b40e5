namespace Game;

/// <summary>Throws grenades.</summary>
public class LauncherUnit : AngledTower
{
    /// <summary>At the muzzle.</summary>
    public EffectGenerationInfo shotEffect = new();

    public override void SetEnemy(BaseUnit? enemy) => SetEnemyInSector(enemy);

    public override void ChangeGunShotEffect(ITemplate<EffectHandler>? shotEffect)
    {
        base.ChangeGunShotEffect(shotEffect);
        this.shotEffect.effect = shotEffect;
    }

    protected override void Fire(BaseUnit targetUnit, Vector3 direction)
    {
        base.Fire(targetUnit, direction);
        if (BulletController?.Node is { } muzzle)
            shotEffect.CreateAndPlayEffectNonLooping(muzzle.Position, muzzle.Rotation);
    }
}

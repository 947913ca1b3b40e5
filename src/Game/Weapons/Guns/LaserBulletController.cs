namespace Game;

/// <summary>Keeps one beam on the target.</summary>
public sealed class LaserBulletController : BaseBulletController
{
    public ITemplate<BaseBullet>? laserBulletPrefab;

    private LaserBullet? createdLaserBullet;
    private ITemplate<BaseBullet>? previousBulletPrefab;

    public override void Initialize(BaseCharacter character)
    {
        base.Initialize(character);
        CurrentBulletPrefab = laserBulletPrefab;
    }

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        if (CurrentBulletPrefab != previousBulletPrefab || !createdLaserBullet.Exists())
        {
            TryRemoveLaserBullet();
            previousBulletPrefab = CurrentBulletPrefab;
            createdLaserBullet = CurrentBulletPrefab?.Create(Node) as LaserBullet;
        }
        if (createdLaserBullet is not null)
            createdLaserBullet.AttackLaser(Node.Position, connectedCharacter!, targetUnit, bulletDamage, isCritical);
        else
            CustomDebug.Log($"{CurrentBulletPrefab} is not type of LaserBullet");
        return true;
    }

    /// <summary>The next shot makes a new one.</summary>
    /// <param name="lastLight">seconds for which it is still seen</param>
    public void TryRemoveLaserBullet(float lastLight = 0)
    {
        if (createdLaserBullet.Exists() && lastLight > 0)
            createdLaserBullet.Node.Destroy(lastLight);
        else
            createdLaserBullet.DestroyGameObject();
        createdLaserBullet = null;
    }
}

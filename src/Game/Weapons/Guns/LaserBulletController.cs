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
            createdLaserBullet.DestroyGameObject();
            previousBulletPrefab = CurrentBulletPrefab;
            createdLaserBullet = CurrentBulletPrefab?.Create(Node) as LaserBullet;
        }
        if (createdLaserBullet is not null)
            createdLaserBullet.AttackLaser(Node.Position, connectedCharacter!, targetUnit, bulletDamage, isCritical);
        else
            CustomDebug.Log($"{CurrentBulletPrefab} is not type of LaserBullet");
        return true;
    }

    /// <summary>As soon as its last light is out. The next shot makes a new one.</summary>
    public void TryRemoveLaserBullet()
    {
        createdLaserBullet?.DisableLaser();
        if (createdLaserBullet is { IsSeen: false })
            createdLaserBullet.DestroyGameObject();
    }
}

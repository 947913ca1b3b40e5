namespace Game;

/// <summary>How a character's weapon works.</summary>
public abstract class BaseBulletController : Component
{
    protected BaseCharacter? connectedCharacter;

    public bool CanShoot { get; set; } = true;

    /// <summary>Null for a weapon without bullets.</summary>
    public virtual ITemplate<BaseBullet>? CurrentBulletPrefab { get; set; }

    /// <summary>Of one shot.</summary>
    public virtual int BulletsCount => 1;

    public virtual void Initialize(BaseCharacter character) => connectedCharacter = character;

    public virtual void SetBullet(ITemplate<BaseBullet> newBulletPrefab) => CurrentBulletPrefab = newBulletPrefab;

    /// <summary>False when no shot was fired.</summary>
    public abstract bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical);
}

namespace Game;

/// <summary>Aiming and shooting.</summary>
public abstract partial class BaseCharacter
{
    /// <summary>Aims at where the target will be.</summary>
    public bool isFireTowards;
    public BaseBulletController? bulletController;
    public bool useCustomTransformForCheckBulletDirection;
    public Node? customTransformForCheckBulletDirection;

    /// <summary>Shots per second.</summary>
    public float fireRate;
    public bool useFirstShotDelay;

    /// <summary>Seconds.</summary>
    public float firstShotDelay;
    public bool shouldResetRechargeTimerOnEnemyEnter;

    /// <summary>Share by which the time between shots varies.</summary>
    public float fireVariation;
    public float bulletDamage, bulletRange;

    /// <summary>Degrees to the side, by a chance from −1 to 1.</summary>
    public Curve scatterCurve = Curve.Line(0, 0);
    public float criticalChance, criticalDamageCoefficient = 1;

    /// <summary>Also aims up and down.</summary>
    public bool isNeedRotateByXAxis;
    public float minDistanceForRotateByXAxis;
    public Node? aimTransform;
    public Vector3 aimRotateAxis = Vector3.UnitZ;

    /// <summary>Heights count, too, when the weapon is tested for pointing at its target.</summary>
    public bool checkYPositionForRange;

    /// <summary>Most distance between the tips of the two directions; 0.2 for about 11°.</summary>
    public float attackAngleVariation = 0.2f;
    public bool isForceAttackWithoutRotation;

    /// <summary>Whoever is nearer is shot at in any case.</summary>
    public float forceShootingRange = 0.5f;
    public bool useBulletForwardForAttack;

    protected BaseUnit? characterToShoot;
    protected float currentFireDelay, randomizedFireDelay;

    public event Action<BaseUnit?, Vector3, float, bool>? OnShoot;

    public BaseUnit? CharacterToShoot => characterToShoot;
    public float BaseBulletDamage => bulletDamage;
    public float BaseFireRate => fireRate;
    public float BaseCriticalChance => criticalChance;
    public float CriticalChance => GetCharacterParameter(CharacterParameterType.CriticalChance);

    /// <summary>Shots per second.</summary>
    public float FireRate
    {
        get => GetCharacterParameter(CharacterParameterType.FireRate);
        set => SetCharacterParameter(CharacterParameterType.FireRate, value);
    }

    public float Damage
    {
        get => GetCharacterParameter(CharacterParameterType.Damage);
        set => SetCharacterParameter(CharacterParameterType.Damage, value);
    }

    /// <summary>Drawn anew at each reading.</summary>
    public float RandomizedFireDelay => 1;
    public Node? CheckBulletDirectionTransform { get; set; }
    public BaseBulletController? BulletController { get; set; }

    public virtual void ChangeBulletController(BaseBulletController? newBulletController) => BulletController = newBulletController;

    public virtual void ChangeCheckDirectionTransform(Node? newTransform) => CheckBulletDirectionTransform = newTransform;

    public virtual void Attack(BaseUnit characterToAttack) { }

    /// <summary>After each attempt that pointed right, even when the weapon refused.</summary>
    protected virtual void CharacterShooted(BaseUnit characterToAttack) { }

    protected virtual void Fire(BaseUnit targetUnit, Vector3 direction) => OnShoot?.Invoke(targetUnit, direction, bulletRange, false);

    protected virtual void SetAttackAnimation() { }

    public float GetDamage(out bool isCritical)
    {
        isCritical = false;
        return Damage;
    }

    public Vector3 GetCenterPositionForUnit(BaseUnit unit) => unit.GetCenterUnitPosition(Vector3.Zero);

    public bool IsCharacterReadyForAttackByAngle(BaseUnit unitToAttack, out Vector3 nextRotation)
    {
        nextRotation = default;
        return false;
    }

    public void TryAimVerticalTo(Vector3 position) { }
}

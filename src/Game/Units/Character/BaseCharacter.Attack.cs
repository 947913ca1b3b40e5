namespace Game;

/// <summary>When it shoots, and with what result.</summary>
public abstract partial class BaseCharacter
{
    private static readonly Parameter AttackHashKey = "Attack";

    public BaseBulletController? bulletController;

    /// <summary>Shots per second.</summary>
    public float fireRate;

    /// <summary>The first shot has a delay of its own, in seconds.</summary>
    public bool useFirstShotDelay;
    public float firstShotDelay;
    public bool shouldResetRechargeTimerOnEnemyEnter;

    /// <summary>Share by which the time between two shots varies.</summary>
    public float fireVariation;
    public float bulletDamage, bulletRange;

    /// <summary>Degrees to the side, by a chance from −1 to 1.</summary>
    public Curve scatterCurve = Curve.Line(0, 0);
    public float criticalChance, criticalDamageCoefficient = 1;

    /// <summary>Shots leave along the barrel, wherever the target is.</summary>
    public bool useBulletForwardForAttack;

    protected float currentFireDelay, randomizedFireDelay;

    /// <summary>Waits for the weapon to point at it.</summary>
    private Held<BaseUnit> characterToShoot;
    private FireTowardsInfo fireTowardsInfo;

    /// <summary>Target, direction, range, and whether it was a critical one.</summary>
    public event Action<BaseUnit?, Vector3, float, bool>? OnShoot;
    public event Action? OnBulletControllerChanged;

    public abstract CharacterActivator AttackActivator { get; }
    public abstract List<BaseUnit> VisibleEnemies { get; }
    public virtual BaseUnit? TargetUnit => null;
    public BaseUnit? CharacterToShoot => characterToShoot.Value;
    public BaseBulletController? BulletController { get; set; }
    public float BaseBulletDamage => bulletDamage;
    public float BaseFireRate => fireRate;
    public float BaseCriticalChance => criticalChance;
    public float CriticalChance => GetCharacterParameter(CharacterParameterType.CriticalChance);

    /// <summary>Shots per second: read with all passing changes, written without.</summary>
    public float FireRate
    {
        get => GetCharacterParameter(CharacterParameterType.FireRate) * Changes.FireRate;
        set => SetCharacterParameter(CharacterParameterType.FireRate, value);
    }

    /// <summary>Read with all passing changes, written without.</summary>
    public float Damage
    {
        get => GetCharacterParameter(CharacterParameterType.Damage) * Changes.Damage;
        set => SetCharacterParameter(CharacterParameterType.Damage, value);
    }

    /// <summary>Seconds to the next shot, drawn anew at each reading. Whoever has no fire rate never shoots.</summary>
    public float RandomizedFireDelay => FloatExtensions.Approximately(FireRate, 0)
        ? float.MaxValue
        : Dice.Game.Between(1 - fireVariation, 1 + fireVariation) / FireRate;

    public override void InitializeCharacterParameters()
    {
        base.InitializeCharacterParameters();
        TryAddCharacterParameter(CharacterParameterType.Damage, 0);
        TryAddCharacterParameter(CharacterParameterType.CriticalChance, criticalChance);
        TryAddCharacterParameter(CharacterParameterType.FireRate, fireRate);
    }

    public virtual void ChangeBulletController(BaseBulletController? newBulletController)
    {
        BulletController = newBulletController;
        OnBulletControllerChanged?.Invoke();
        if (newBulletController is null)
            return;
        newBulletController.Initialize(this);
        if (isFireTowards && fireTowardsSettings.isPredictedCalculation && newBulletController.CurrentBulletPrefab is { } bullet)
            fireTowardsInfo = new FireTowardsInfo(bullet.Authored.BulletForwardSpeed);
    }

    /// <summary>Shoots as soon as the weapon points at the target: now, or while the body turns.</summary>
    public virtual void Attack(BaseUnit characterToAttack)
    {
        characterToShoot = characterToAttack;
        if (!IsCharacterReadyForAttackByAngle(characterToAttack, out var direction) || !PlayerController.Instance.CanShot)
            return;
        Fire(characterToAttack, direction);
        CharacterShooted(characterToAttack);
    }

    /// <summary>Once it has loaded. By how much a shot comes late counts for the next one, or fast guns would be slower than they say.</summary>
    /// <param name="step">seconds between two calls</param>
    protected void AttackInRhythm(BaseUnit target, float step)
    {
        if (currentFireDelay < randomizedFireDelay)
            return;
        var late = MathF.Min(currentFireDelay - randomizedFireDelay, step);
        Attack(target);
        currentFireDelay = late;
        randomizedFireDelay = RandomizedFireDelay;
    }

    public float GetDamage(out bool isCritical)
    {
        isCritical = Dice.Game.Hits(CriticalChance);
        return isCritical ? Damage * criticalDamageCoefficient : Damage;
    }

    /// <summary>After each attempt that pointed right, even when the weapon refused.</summary>
    protected virtual void CharacterShooted(BaseUnit characterToAttack) { }

    protected virtual void Fire(BaseUnit targetUnit, Vector3 direction)
    {
        characterToShoot = default;
        currentFireDelay = 0;
        var scatter = scatterCurve.At(Dice.Game.Between(-1f, 1f));
        if (BulletController is not { } controller)
            return;
        if (useBulletForwardForAttack)
            direction = controller.Node.Forward;
        direction = direction.ToDirection().RotatePointByYAxis(float.DegreesToRadians(scatter));
        var damage = GetDamage(out var isCritical);
        if (!controller.CanShoot || !controller.Fire(targetUnit, direction, damage, this, bulletRange, isCritical))
            return;
        SetAttackAnimation();
        weapon?.SpawnShotEffect();
        OnShoot?.Invoke(targetUnit, direction, bulletRange, isCritical);
    }

    protected virtual void SetAttackAnimation() => Animator?.SetTrigger(AttackHashKey);

    /// <summary>Who died or went away in the meantime is forgotten.</summary>
    private void RetryShot()
    {
        if (characterToShoot.Value is not { } target)
            return;
        if (target is { IsAlive: true, Node.IsActive: true })
            Attack(target);
        else
            characterToShoot = default;
    }
}

namespace Game;

/// <summary>Whatever fights or is fought: soldiers, vehicles, towers, enemies, the base.</summary>
public abstract partial class BaseUnit : GroundingObject, IAffectedByBullet, IHealthable, IPunchable, IFrameStep
{
    public bool isDamagable = true;
    public UnitDataBehaviour? unitDataBehaviour;
    public Body? rigidbody;
    public Collider? collider;
    public HealthSettings healthSettings = new();
    public ITemplate<EffectHandler>? deathEffectPrefab, healEffectPrefab;
    public TransformData deathEffectTransformData = new(), healEffectTransformData = new();

    /// <summary>Appears where a dead body sinks away.</summary>
    public ITemplate<EffectHandler>? bodyHideEffect;
    public GlowComponent? glowComponent;
    public bool canShowDamageNotifications;

    /// <summary>Of the numbers that this unit causes.</summary>
    public Dictionary<WeatherType, Colour>? damageNotificationColor;
    public UpgradedSkinComponent? upgradedSkinComponent;

    /// <summary>In the order in which they hear of things.</summary>
    public List<UnitComponent> unitComponents = [];
    public float punchForce = 3;
    public bool isReadyToPunch = true;

    /// <summary>Seconds.</summary>
    public float additionalDestroyDelay;
    public bool shouldOverrideMoveThreshold;
    public float overridenMoveThreshold = 0.15f;

    protected float currentHealth;
    protected bool isAlive = true, canShoot;
    private bool isInFight;
    protected int upgradeLevelNumber;

    /// <summary>For one life: whoever needs the next death subscribes again.</summary>
    public event Action? OnKill;
    public event Action? OnRespawn;

    /// <summary>The health that is left.</summary>
    public event Action<float>? OnTakeDamage;

    /// <summary>To whom and how much, also when it is refused then. For one life.</summary>
    public event Action<BaseUnit, float>? OnCausedDamage;
    public event Action<bool>? OnIsInFight;
    public event Action<IClimbable>? OnClimbingDisabled;

    public HealthSettings HealthSettings => healthSettings;
    public virtual bool IsDamageable => isDamagable;
    public int UpgradeLevel => upgradeLevelNumber;
    public float RespawnTime => healthSettings.respawnTime;
    public float CurrentHealth => currentHealth;
    public virtual Vector3 Position => Node.Position;
    public UnitDataBehaviour? UnitDataBehaviour => unitDataBehaviour;
    public virtual bool CanShoot => canShoot;
    public float PunchForce => punchForce;
    public bool IsReadyToPunch => isReadyToPunch;
    public virtual Node? ParachuteParent => unitDataBehaviour?.Node;
    public virtual Vector3 ParachuteSpawnPoint => Node.Position;
    public virtual bool IsInFight
    {
        get => isInFight;
        set
        {
            isInFight = value;
            OnIsInFight?.Invoke(value);
        }
    }
    public Body? Rigidbody => rigidbody;
    public Collider? Collider => collider;
    public TransformData DeathEffectTransformData => deathEffectTransformData;
    public ITemplate<EffectHandler>? DeathEffectPrefab => deathEffectPrefab;
    public bool IsHealing { get; protected set; }
    public float CurrentHealthFactor => MaxHealthPoints > 0 ? currentHealth / MaxHealthPoints : 0;
    public float MaxHealthPoints { get => healthSettings.healthPoints; set => SetCharacterParameter(CharacterParameterType.Health, value); }
    public bool IsAlive { get => isAlive; set => isAlive = value; }
    public Animator? Animator => unitDataBehaviour?.Animator;
    public UpgradedSkinComponent? UpgradedSkinComponent => upgradedSkinComponent;
    public UnitEffectsController UnitEffectsController => field ??= new UnitEffectsController(this);

    /// <summary>The unit's own switch, beside that of the whole level.</summary>
    public bool CanReceiveDamage { get; set; } = true;
    public bool CanRespawn { get; set; }

    /// <summary>Seconds, for the next death only.</summary>
    public float AddToDestroyDelay { get; set; }
    public bool IsCanPlayDeathAnimation { get; set; } = true;
    public bool IsCanPlayDeathEffect { get; set; } = true;
    public bool CanShowBlockedNotification { get; set; }
    public ClimbState ClimbState { get; set; }

    /// <summary>Makes the unit ready for a level.</summary>
    public virtual void Initialize() { }

    public virtual void FrameStep() { }

    public void BulletCollided(BaseUnit? owner, float damage, bool isCritical) { }

    public void Explode(float explosionForce, Vector3 direction, Vector3 explosivePosition, float explosiveRadius, bool isHeavyComponentAvailable) { }

    public virtual void Hit(BaseUnit? owner, float damage, bool isCritical) => OnTakeDamage?.Invoke(currentHealth);

    public virtual void Heal(int amount) { }

    public void RecoverHealth() { }

    /// <summary>No checks, no events.</summary>
    public void SetCurrentHealth(float value) => currentHealth = value;

    public void SetHealthSettings(HealthSettings healPoints) => healthSettings = healPoints;

    public virtual void Kill(BaseUnit? killer)
    {
        OnClimbingDisabled?.Invoke(this);
        OnKill?.Invoke();
    }

    /// <summary>At once and by nobody, unless dead already.</summary>
    public void KillInstant() { }

    /// <param name="isInstance">placed at once, without a landing</param>
    public virtual void Respawn(bool isInstance) => OnRespawn?.Invoke();

    /// <summary>Nobody hears of the next death.</summary>
    public void ClearKillEvent() => OnKill = null;

    /// <summary>Tells of damage done by somebody in this unit's name.</summary>
    public void CausedDamage(BaseUnit damagedUnit, float damage) => OnCausedDamage?.Invoke(damagedUnit, damage);

    public virtual void InitializeCharacterParameters() { }

    /// <summary>An existing value wins.</summary>
    public void TryAddCharacterParameter(CharacterParameterType type, float value) { }

    /// <summary>Only what the unit has.</summary>
    public void SetCharacterParameter(CharacterParameterType type, float value) { }

    public float GetCharacterParameter(CharacterParameterType type) => 0;

    public void TryUpgradeCharacterParameter(UpgradedParameterInfo info) { }

    public void TeleportToPostion(Vector3 position) => Node.Position = position;

    public void MoveUnitRigidBodyByVelocity(Vector3 velocity, bool isNeedOverrideYPosition, float yOverrideValue) { }

    public virtual void Climb(float height) { }

    /// <param name="offset">in metres, in the unit's own directions</param>
    public Vector3 GetCenterUnitPosition(Vector3 offset) => Node.Position + offset;

    /// <summary>For enemies: somebody is in sight.</summary>
    public virtual void Activate(BaseUnit characterToAttack) { }

    public virtual void Deactivate(BaseUnit characterToAttack) { }

    public virtual void IncreaseSpeed(float value) { }

    public virtual float GetCurrentSpeed() => 0;

    public virtual void Freeze(bool shouldFreeze) { }

    public virtual void ChangeUpgradeLevel(int upgradeLevel) { }

    public void DisableShoot() => canShoot = false;

    public void EnableShoot() => canShoot = true;

    /// <summary>The add-on of exactly this kind, or else the first one of a derived kind.</summary>
    public T? GetUnitComponent<T>() where T : UnitComponent => unitComponents.OfType<T>().FirstOrDefault();
}

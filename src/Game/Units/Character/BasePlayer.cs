namespace Game;

/// <summary>Fights for the player and moves with the squad.</summary>
public class BasePlayer : BaseCharacter, IPlayerActivatable, IPhysicsStep
{
    public PlayerUnitType characterType;
    public PlayerActivator playerActivator = null!;
    public EffectHandler? upgradeEffect;
    public bool isInitializeOnStart;
    public bool shouldResetRechargeTimerWhenNotInFight = true;
    public bool isNeedReturnBodyAfterFight = true;

    /// <summary>Can be hurt whatever <see cref="BaseUnit.isDamagable"/> says.</summary>
    public bool isNeedOverrideIsDamageable;
    public bool shouldApplyGravityBySelf;

    protected BaseUnit? enemy;
    protected bool isBackward;

    static BasePlayer() => App.AtReset(static () => OnCharacterShooted = null);

    public static event Action<BasePlayer, BaseUnit>? OnCharacterShooted;

    public PlayerUnitType CharacterType => characterType;
    public PlayerActivator PlayerActivator => playerActivator;
    public BaseUnit? Enemy => enemy;
    public bool IsShootingEnabled { get; set; } = true;
    public override CharacterActivator AttackActivator => playerActivator;
    public override List<BaseUnit> VisibleEnemies => playerActivator.VisibleEnemies;
    public override BaseUnit? TargetUnit => enemy;

    public virtual void PhysicsStep() { }

    public virtual void SetEnemy(BaseUnit? enemy) => this.enemy = enemy;

    public virtual void TryUpgrade(UpgradeSettings? upgradeSettings, int upgradeLevelNumber) { }

    public virtual void PlayUpgradeEffect() { }

    public void ApplySavedCharacterParameters(SavedCharacterParametersInfo savedCharacterParametersInfo) { }

    protected override void CharacterShooted(BaseUnit characterToAttack) => OnCharacterShooted?.Invoke(this, characterToAttack);
}

namespace Game;

/// <summary>Fights for the player and stays where it was built.</summary>
public abstract class BaseTower : BaseCharacter, IPlayerActivatable, IPhysicsStep
{
    public bool isInitializeOnStart;
    public bool isNeedReturnBodyAfterFight = true;

    /// <summary>Can be hurt whatever <see cref="BaseUnit.isDamagable"/> says.</summary>
    public bool isNeedOverrideIsDamageable;

    protected BaseUnit? enemy;

    static BaseTower() => App.AtReset(static () => OnTowerShooted = null);

    public static event Action<BaseTower, BaseUnit>? OnTowerShooted;

    public BaseUnit? Enemy => enemy;
    public bool IsShootingEnabled { get; set; } = true;
    public override BaseUnit? TargetUnit => enemy;

    public virtual void PhysicsStep() { }

    public virtual void SetEnemy(BaseUnit? enemy) => this.enemy = enemy;

    protected override void CharacterShooted(BaseUnit characterToAttack) => OnTowerShooted?.Invoke(this, characterToAttack);
}

namespace Game;

/// <summary>A unit with a body, a weapon and a way to move.</summary>
public abstract partial class BaseCharacter : BaseUnit, ILakeInteractableCharacter
{
    public ObjectRagdoll? ragdoll;

    /// <summary>Flies in, sinks away and is hidden; the character itself stays where it is.</summary>
    public Node? model;
    public Gun? weapon;

    /// <summary>The bone that carries the weapon.</summary>
    public Node? weaponRoot;
    public BreakableUnitComponent? breakableUnitComponent;
    public WeatherType weatherType;

    protected Node? weaponPoint;
    protected bool isInitialized;

    /// <summary>Degrees from where the upper body's bone points to where the model looks.</summary>
    protected float bodyRotationAngle = 90;

    public abstract CharacterActivator AttackActivator { get; }
    public abstract List<BaseUnit> VisibleEnemies { get; }
    public virtual BaseUnit? TargetUnit => null;
    public Node? Model => model;
    public Gun? Weapon => weapon;

    public virtual List<Body> LakeRigidbodies => [];
    public virtual List<Body>? SetByLakeForceBodies => null;
    public BaseCharacter SwimCharacter => this;

    public virtual void ApplyUpgradeOverrides(UnitOverridesInfo? unitOverridesInfo) { }

    public virtual void ChangeGunShotEffect(ITemplate<EffectHandler>? shotEffect) => weapon?.ChangeShotEffect(shotEffect);

    public bool TryCreateWeaponPoint() => false;

    public void TryInitializeWeapon(Gun? weapon) { }
}

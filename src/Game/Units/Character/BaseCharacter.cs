namespace Game;

/// <summary>A unit with a model that moves, aims and falls.</summary>
public abstract partial class BaseCharacter : BaseUnit, ILakeInteractableCharacter
{
    protected static readonly Parameter WeatherHashKey = "WeatherType";

    private static readonly Parameter WinDanceHashKey = "WinDance", GliderHashKey = "Glider", EndGliderHashKey = "EndGlider";

    /// <summary>Flies in, sinks away and is hidden, while the character itself stays where it is.</summary>
    public Node? model;
    public ObjectRagdoll? ragdoll;
    public BreakableUnitComponent? breakableUnitComponent;
    public WeatherType weatherType;

    /// <summary>Nobody else need initialise it.</summary>
    protected bool isInitialized;

    public Node? Model => model;
    public virtual List<Body> LakeRigidbodies =>
        ragdoll is null ? rigidbody is null ? [] : [rigidbody] : ragdoll.Bones.ConvertAll(static bone => bone.MainRigidbody!);
    public virtual List<Body>? SetByLakeForceBodies => null;
    public BaseCharacter SwimCharacter => this;

    public override void Initialize()
    {
        base.Initialize();
        AttackActivator.Initialize(this);
        Animator?.SetInt(WeatherHashKey, (int)weatherType);
        isInitialized = isLanded = true;
        lastPosition = Position;
        InitializeWeapon();
    }

    public override void FrameStep()
    {
        base.FrameStep();
        if (!isLanded)
            FlyIn();
        ShowRunning();
        if (weaponPoint is not null)
            HoldWeapon();
    }

    public override void ChangeUpgradeLevel(int upgradeLevel)
    {
        base.ChangeUpgradeLevel(upgradeLevel);
        ApplyUpgradeOverrides(GetUnitComponent<UpgradesOverrideUnitComponent>()?.GetUnitOverrides(upgradeLevel));
    }

    /// <summary>What is not set stays as it is.</summary>
    public virtual void ApplyUpgradeOverrides(UnitOverridesInfo? unitOverridesInfo)
    {
        if (unitOverridesInfo?.BaseBulletController is { } weapon)
            ChangeBulletController(weapon);
        if (unitOverridesInfo?.RotationTransform is { } upperBody)
            ChangeRotationTransform(upperBody);
        if (unitOverridesInfo?.CheckBulletDirectionController is { } barrel)
            ChangeCheckDirectionTransform(barrel);
    }

    public void PlayWinDance() => Animator?.SetBool(WinDanceHashKey, true);

    public void StopWinDance() => Animator?.SetBool(WinDanceHashKey, false);

    public void EnableGliderAnimation(bool isEnable) => Animator?.SetTrigger(isEnable ? GliderHashKey : EndGliderHashKey);

    protected override void Wake()
    {
        base.Wake();
        ChangeRotationTransform(rotationTransform);
        if (currentAimTransform is not null)
            aimForwardLocalDirection = currentAimTransform.ToLocalDirection(Node.Forward);
    }
}

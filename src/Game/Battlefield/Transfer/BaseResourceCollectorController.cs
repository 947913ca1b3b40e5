namespace Game;

/// <summary>
/// A place that takes currency from the squad: whoever stands in its zone and lets go of the joystick pays, piece by piece.
/// What becomes of the money is up to its kinds.
/// </summary>
public partial class BaseResourceCollectorController : Component
{
    /// <summary>Paid by an advertisement in place of currency. A tower that is lost is built again for currency.</summary>
    public bool isBuiltForAds;

    /// <summary>Where the pieces land.</summary>
    public Node? transferTransform;

    /// <summary>Whoever pays stands here.</summary>
    public TriggerCollisionChecker? transferResourcesZone;

    /// <summary>The price is only shown to a squad that is near.</summary>
    public bool isNeedUseShowZone = true;
    public TriggerCollisionChecker? showResourcesZone;

    public BaseCurrencyPopup? gateCurrencyPopup;
    public bool isNeedHideAfterPopupAfterSpawn = true;

    /// <summary>Paid so far, and the whole price.</summary>
    public Dictionary<CurrencyType, int> currentResourceAmount = [], neededResourceAmount = [];

    /// <summary>The next step is offered for an advertisement.</summary>
    public bool isRewarded;

    /// <summary>It asks for currency.</summary>
    protected bool isNeedSpawn = true;

    /// <summary>The squad is where it could pay, or at least see the price.</summary>
    protected bool isInSpawnZone, isInShowZone;

    /// <summary>A locked place does not notice who comes.</summary>
    public bool IsLockUpgrade { get; set; }

    public virtual void Initialize()
    {
        if (StackAmount == 0)
            StackAmount = stackAmount;
        currentResourceAmount = [];
        transferPosition = (transferTransform ?? Node).Position;
        isInShowZone |= !isNeedUseShowZone;
        isNeedSpawn = true;
        if (isBuiltForAds)
            MakeRewarded(false);
    }

    /// <summary>It asks for no more than the player has.</summary>
    /// <param name="missing">of the last currency that it takes</param>
    public bool CanBePaid(out int missing)
    {
        missing = 0;
        if (!isNeedSpawn)
            return false;
        foreach (var (type, needed) in neededResourceAmount)
        {
            missing = needed - currentResourceAmount.GetValueOrDefault(type);
            if (!CurrencyManager.HasCurrencyValue(type, missing))
                return false;
        }
        return true;
    }

    /// <summary>From now on an advertisement is asked for, and no currency.</summary>
    public void MakeRewarded(bool isFourthStar)
    {
        isNeedSpawn = false;
        isRewarded = true;
        gateCurrencyPopup?.MakeRewarded(isFourthStar ? BaseCurrencyPopup.RewardState.FourthStar : BaseCurrencyPopup.RewardState.UpgradedUnit);
    }

    public void MakeUnrewarded()
    {
        isNeedSpawn = true;
        isRewarded = false;
        gateCurrencyPopup?.MakeUnrewarded();
    }

    public virtual void SetCurrentResourceAmount(CurrencyType type, int newAmount)
    {
        currentResourceAmount[type] = newAmount;
        gateCurrencyPopup?.UpdateValue(type, newAmount);
    }

    /// <summary>A piece has left, or none could.</summary>
    protected virtual void SpawnCycleEnded() { }

    /// <summary>All is paid.</summary>
    protected virtual void ResourcesSpawned() { }

    protected virtual void ResourceAmountChanged(int value, int addedValue) { }

    protected virtual void ShowResourceOnEntered() =>
        gateCurrencyPopup?.Initialize(currentResourceAmount, neededResourceAmount, isReinitialize: false, isNeedShow: true);

    protected virtual void ShowResourceOnExit() => gateCurrencyPopup?.Hide();

    protected override void Wake()
    {
        FloatingJoystick.OnJoystickFinish += FloatingJoystick_OnJoystickFinish;
        StackAmount = stackAmount;
        gateCurrencyPopup?.OnRewardGot += TakeReward;
    }

    protected override void Start()
    {
        transferResourcesZone?.OnEnter += TransferResourcesZone_OnEnter;
        transferResourcesZone?.OnExit += TransferResourcesZone_OnExit;
        if (!isNeedUseShowZone)
            return;
        showResourcesZone?.OnEnter += ShowResourcesZone_OnEnter;
        showResourcesZone?.OnExit += ShowResourcesZone_OnExit;
    }

    protected override void Destroyed()
    {
        FloatingJoystick.OnJoystickFinish -= FloatingJoystick_OnJoystickFinish;
        Tweens.Kill(this);
    }

    private void TransferResourcesZone_OnEnter(Collider other)
    {
        if (!IsLockUpgrade && IsSquad(other))
            isInSpawnZone = canTransfer = true;
    }

    private void TransferResourcesZone_OnExit(Collider other)
    {
        if (!IsSquad(other))
            return;
        canTransfer = isInSpawnZone = false;
        StopTransfer();
        if (isRewarded)
            gateCurrencyPopup?.StopFillReward();
    }

    private void ShowResourcesZone_OnEnter(Collider other)
    {
        if (!IsSquad(other))
            return;
        isInShowZone = true;
        if (isNeedSpawn || isRewarded)
            ShowResourceOnEntered();
    }

    private void ShowResourcesZone_OnExit(Collider other)
    {
        if (!IsSquad(other))
            return;
        isInShowZone = false;
        ShowResourceOnExit();
    }

    private void FloatingJoystick_OnJoystickFinish()
    {
        if (!isInSpawnZone)
            return;
        if (isRewarded)
            gateCurrencyPopup?.StartFillReward();
        else if (!isStartedSpawnResources)
            StartTransfer();
    }

    private void TakeReward()
    {
        ResourcesSpawned();
        gateCurrencyPopup?.StopFillReward();
    }

    private static bool IsSquad(Collider other) => other.Get<PointToFollow>() is not null;
}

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

    public BaseCurrencyPopup? gateCurrencyPopup;
    public bool isNeedHideAfterPopupAfterSpawn = true;

    /// <summary>Paid so far, and the whole price.</summary>
    public Dictionary<CurrencyType, int> currentResourceAmount = [], neededResourceAmount = [];

    /// <summary>The next step is offered for an advertisement.</summary>
    public bool isRewarded;

    /// <summary>It asks for currency.</summary>
    protected bool isNeedSpawn = true;

    public virtual void Initialize()
    {
        if (StackAmount == 0)
            StackAmount = stackAmount;
        currentResourceAmount = [];
        transferPosition = (transferTransform ?? Node).Position;
        isInShowZone |= !isNeedUseShowZone;
        isNeedSpawn = true;
        visit.Miss();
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
        visit.End();
        Tweens.Kill(this);
    }

    private void TakeReward()
    {
        ResourcesSpawned();
        gateCurrencyPopup?.StopFillReward();
    }
}

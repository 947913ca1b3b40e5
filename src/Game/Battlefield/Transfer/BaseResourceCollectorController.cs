namespace Game;

/// <summary>
/// A place that takes currency from the squad: whoever stands in its zone and lets go of the joystick pays, piece by piece.
/// What becomes of the money is up to its kinds.
/// </summary>
public partial class BaseResourceCollectorController : Component
{
    /// <summary>The squad stands where it can pay: in more than one, if they lie close together.</summary>
    private static readonly List<BaseResourceCollectorController> visited = [];

    static BaseResourceCollectorController() => App.AtReset(visited.Clear);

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

    /// <summary>The squad is where it can see the price.</summary>
    protected bool isInShowZone;

    /// <summary>The squad, while it stands where it could pay.</summary>
    private PointToFollow? payer;

    /// <summary>A locked place does not notice who comes.</summary>
    public bool IsLockUpgrade { get; set; }

    private bool IsAsking => (isNeedSpawn || isRewarded) && Node.IsActive;

    /// <summary>The squad stands where it could pay, and nearer to that place than to this one.</summary>
    public static bool IsNearerThan(Node place)
    {
        foreach (var other in visited)
        {
            if (other is { IsAsking: true, payer: { } squad } && Distance(other.Node, squad) < Distance(place, squad))
                return true;
        }
        return false;
    }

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
        FloatingJoystick.OnLetGo += FloatingJoystick_OnLetGo;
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
        FloatingJoystick.OnLetGo -= FloatingJoystick_OnLetGo;
        visited.Remove(this);
        Tweens.Kill(this);
    }

    private void TransferResourcesZone_OnEnter(Collider other)
    {
        if (IsLockUpgrade || other.Get<PointToFollow>() is not { } squad)
            return;
        payer = squad;
        canTransfer = true;
        if (!visited.Contains(this))
            visited.Add(this);
        if (isRewarded)
            gateCurrencyPopup?.BeginVisit(squad);
    }

    private void TransferResourcesZone_OnExit(Collider other)
    {
        if (!IsSquad(other))
            return;
        payer = null;
        canTransfer = false;
        visited.Remove(this);
        StopTransfer();
        gateCurrencyPopup?.EndVisit();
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

    /// <summary>Of two places only the nearer one is paid.</summary>
    private void FloatingJoystick_OnLetGo()
    {
        if (payer is null || !IsAsking)
            return;
        var isMeant = !IsNearerThan(Node);
        gateCurrencyPopup?.IsPassedOver = !isMeant;
        if (!isMeant && IsTransferring)
            StopTransfer();
        else if (isMeant && !isRewarded && !isStartedSpawnResources)
            StartTransfer();
    }

    private static float Distance(Node place, PointToFollow squad)
    {
        var (from, to) = (place.Position, squad.Position);
        return Vector2.Distance(new(from.X, from.Z), new(to.X, to.Z));
    }

    private void TakeReward()
    {
        ResourcesSpawned();
        gateCurrencyPopup?.StopFillReward();
    }

    private static bool IsSquad(Collider other) => other.Get<PointToFollow>() is not null;
}

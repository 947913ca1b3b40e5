namespace Game;

/// <summary>A barricade with a detonator: whoever waits there, and takes the offer, sees the wick burn down and the barricade blow up.</summary>
public sealed class BlockageZone : Component, IStaysOpen
{
    /// <summary>Real seconds from the payment to what lies behind it, and to the plunger.</summary>
    public float showObjectsDelay, triggerAnimationDelay;

    /// <summary>Seconds from the payment to the blast, and from there until the ruins sink.</summary>
    public float explosionDelay, moveDownDelay;
    public int breakableUnitUpgradeLevel;
    public Vector3 breakForceDirection;

    /// <summary>The burning point, and its way from the detonator to the barricade, seen from the node above it.</summary>
    public required Node wickFollower;
    public required Path wick;
    public EffectGenerationInfo wickVfxHandler = new();
    public TweenPlayer? triggerAnimation;
    public required BaseCurrencyPopup currencyPopup;
    public EffectHandler? detonatorShineEffect;
    public required TriggerCollisionChecker triggerCollisionChecker;
    public required BreakableUnitComponent breakableUnitComponent;
    public List<Node> objectsToShowAfterReward = [];

    public event Action<BlockageZone>? OnExploded;

    /// <summary>From the payment on.</summary>
    public bool IsOpened { get; private set; }

    public void Initialize()
    {
        currencyPopup.Initialize([], [], isReinitialize: false, isNeedShow: true);
        currencyPopup.MakeRewarded(BaseCurrencyPopup.RewardState.Detonator);
    }

    public void OpenAtOnce()
    {
        IsOpened = true;
        currencyPopup.Node.IsOn = false;
        breakableUnitComponent.Remove(breakableUnitUpgradeLevel);
        objectsToShowAfterReward.SetActive(true);
        triggerAnimation?.Restart();
    }

    protected override void Wake()
    {
        currencyPopup.OnRewardGot += CurrencyPopup_OnRewardGot;
        triggerCollisionChecker.OnEnter += TriggerCollisionChecker_OnEnter;
        triggerCollisionChecker.OnExit += TriggerCollisionChecker_OnExit;
    }

    protected override void Start()
    {
        if (!IsOpened)
            Initialize();
    }

    private void TriggerCollisionChecker_OnEnter(Collider other)
    {
        if (!IsOpened && PointToFollow.Of(other) is { } squad)
            currencyPopup.BeginVisit(squad, triggerCollisionChecker.Node);
    }

    private void TriggerCollisionChecker_OnExit(Collider other)
    {
        if (PointToFollow.Of(other) is not null)
            currencyPopup.EndVisit();
    }

    private void CurrencyPopup_OnRewardGot()
    {
        if (IsOpened)
            return;
        IsOpened = true;
        LevelManager.SaveCurrentLevelInfo();
        wickFollower.IsOn = true;
        wickFollower.FollowLocally(wick, explosionDelay).SetEase(Ease.Linear).OnDone(wickFollower, static spark => spark.IsOn = false);
        wickVfxHandler.CreateAndPlayEffect(wickFollower.Position);
        currencyPopup.Hide();
        Tweens.Delay(showObjectsDelay, objectsToShowAfterReward, static things => things.SetActive(true)).SetClock(TweenClock.Real).LinkTo(Node);
        Tweens.Delay(triggerAnimationDelay, this, static zone => zone.Press()).SetClock(TweenClock.Real).LinkTo(Node);
        Tweens.Sequence().Interval(explosionDelay).Call(this, static zone => zone.Explode())
            .Interval(moveDownDelay).Call(breakableUnitComponent, static ruins => ruins.Hide()).LinkTo(Node);
    }

    private void Press()
    {
        detonatorShineEffect?.StopEffect();
        triggerAnimation?.Restart();
    }

    private void Explode()
    {
        breakableUnitComponent.Break(breakableUnitUpgradeLevel, breakForceDirection);
        OnExploded?.Invoke(this);
    }
}

namespace Game;

/// <summary>The player's base: lose it, and the level is lost. The level sets it up before it starts.</summary>
public sealed partial class InGameBase : BaseUnit
{
    private const string MARKERS_USER_KEY = "InGameBase";
    private const int MARKERS_USER_PRIORITY = 20;

    /// <summary>Leads back to it while it is being hit, and hangs over it once it is in view.</summary>
    public ITemplate<Node>? toBaseDirectionArrow, overBaseArrow;

    /// <summary>Seconds that the arrow stays after the last hit.</summary>
    public float delayForHideArrow = 3;

    /// <summary>Watches its fall. Off until then.</summary>
    public VirtualCamera? baseKillCamera;

    private float currentTimeToHide;

    /// <summary>The health that is left, after each hit and each healing. Below 0 when it has fallen.</summary>
    public event Action<float>? OnHealthChanged;

    /// <summary>The heal offer was taken.</summary>
    public event Action? OnRecovered;

    /// <summary>Given by the level; 0 or less for its own.</summary>
    public float OverridenHealthPoints { get; set; }

    public VirtualCamera? BaseKillCamera => baseKillCamera;

    /// <summary>Of the squad; null while there is none.</summary>
    public Node? PlayerTransform => PlayerController.IsInstanceExist ? PlayerController.Instance.Node : null;

    public override void FrameStep()
    {
        base.FrameStep();
        FollowPlayerDistance();
        currentTimeToHide -= Clock.FrameSeconds;
        var isHit = isAlive && currentTimeToHide > 0;
        var target = unitDataBehaviour?.healthbarPositionTransform ?? Node;
        MarkersManager.Instance.TrySetArrowState(MARKERS_USER_KEY, target,
            isHit && toBaseDirectionArrow is not null, isHit && !AbTestController.IsNewLevelsSettings);
    }

    protected override void Wake()
    {
        base.Wake();
        MarkersManager.Instance.RegisterMarkersUser(MARKERS_USER_KEY, MARKERS_USER_PRIORITY, overBaseArrow, toBaseDirectionArrow);
        OfferHealing();
    }

    protected override void Start()
    {
        base.Start();
        Initialize();
        if (OverridenHealthPoints > 0)
            MaxHealthPoints = OverridenHealthPoints;
        if (AbTestController.MainBaseHpMultiplayer is > 0 and var factor)
            MaxHealthPoints *= factor;
        SetCurrentHealth(MaxHealthPoints);
        if (LevelManager.CurrentLevelSavedInfo is { baseHealthPoint: > 0 and var saved })
        {
            SetCurrentHealth(saved);
            UpdateTakenDamageMultiplierByHealthCount();
            ShowDamage();
        }
        OnTakeDamage += BaseUnit_OnTakeDamage;
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        WithdrawHealing();
        if (MarkersManager.IsInstanceExist)
            MarkersManager.Instance.UnregisterMarkersUser(MARKERS_USER_KEY);
    }

    private void BaseUnit_OnTakeDamage(float health)
    {
        UpdateTakenDamageMultiplierByHealthCount();
        currentTimeToHide = delayForHideArrow;
    }
}

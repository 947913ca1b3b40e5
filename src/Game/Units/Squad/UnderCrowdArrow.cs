namespace Game;

/// <summary>Points from the squad to its base while that is hit and cannot be seen.</summary>
public sealed class UnderCrowdArrow : Component, IFrameStep, ILateStep
{
    public required Node arrow;
    public TweenAnimationInfo showHideAnimationInfo = new(0.25f, 0);

    /// <summary>Metres ahead of the lead point, by the number of members. A larger squad takes the last one.</summary>
    public SortedList<int, float> localZOffsets = [];

    /// <summary>Seconds after the last hit.</summary>
    public float delayForHideArrow = 3;

    /// <summary>Once shown, it stays until the base is so far inside the picture: a share of that. At the very edge it would come and go.</summary>
    private const float WellInside = 0.15f;

    private readonly object arrowObjectId = new();
    private float currentTimeToHide;
    private PointToFollow? pointToFollow;
    private InGameBase? inGameBase;
    private bool isShown;

    private bool IsNeedShow => currentTimeToHide > 0;

    public void Initialize(PointToFollow pointToFollow, InGameBase gameBase)
    {
        this.pointToFollow = pointToFollow;
        inGameBase = gameBase;
        gameBase.OnTakeDamage += Remind;
    }

    public void ChangeOffset(int playersInCrowd) => arrow.LocalPosition = arrow.LocalPosition with
    {
        Z = localZOffsets.TryGetValue(playersInCrowd, out var offset) ? offset : localZOffsets.GetValueAtIndex(localZOffsets.Count - 1),
    };

    void IFrameStep.FrameStep()
    {
        if (!IsNeedShow)
            return;
        currentTimeToHide -= Clock.FrameSeconds;
        if (!IsNeedShow)
            Switch(false);
    }

    void ILateStep.LateStep()
    {
        if (!IsNeedShow || !pointToFollow.Exists() || !inGameBase.Exists())
            return;
        var roof = inGameBase.UnitDataBehaviour?.healthbarPositionTransform ?? inGameBase.Node;
        Switch(!Cameras.IsOnScreen(roof.Position, isShown ? WellInside : 0));
        var lead = pointToFollow.Node;
        Node.Position = lead.Position;
        Node.Angles = lead.Angles with { Y = CustomMath.YAngleBetweenPoints(lead.Position, inGameBase.Position) };
    }

    protected override void Wake() => arrow.IsOn = false;

    protected override void Start() => Node.LocalScale = Vector3.Zero;

    protected override void Destroyed()
    {
        inGameBase?.OnTakeDamage -= Remind;
        Tweens.Kill(arrowObjectId);
    }

    private void Remind(float healthLeft) => currentTimeToHide = delayForHideArrow;

    private void Switch(bool isOn)
    {
        if (isOn == isShown)
            return;
        isShown = isOn;
        Tweens.Kill(arrowObjectId);
        if (isOn)
            arrow.IsOn = true;
        showHideAnimationInfo.Setup(Node.ScaleTo(isOn ? 1 : 0, showHideAnimationInfo.Duration), arrowObjectId)
            .OnDone((arrow, isOn), static done => done.arrow.IsOn = done.isOn);
    }
}

namespace Game;

/// <summary>A step with a text, and with arrows to its goal.</summary>
public abstract class BaseStateWithInfo<T>(T stateInfo) : BaseState where T : StateInfo
{
    /// <summary>Nothing matters more.</summary>
    private const int ArrowsPriority = 20;

    protected readonly T stateInfo = stateInfo;

    private readonly List<Node> pointedAt = [];

    public override string TutorialText => PlexaController.GetLocalizedString(stateInfo.tutorialKey);
    public override float DelayToStart => stateInfo.delayForStartState;

    private string ArrowsKey => GetType().Name;

    protected override void Begin()
    {
        if (stateInfo.arrowPrefab is { } arrow)
            MarkersManager.Instance.RegisterMarkersUser(ArrowsKey, ArrowsPriority, arrow, stateInfo.underSoldierArrowPrefab);
    }

    protected override void End()
    {
        if (MarkersManager.IsInstanceExist)
            pointedAt.ForEach(target => MarkersManager.Instance.TrySetArrowState(ArrowsKey, target, false, false));
        pointedAt.Clear();
    }

    /// <param name="isMain">if it is out of view, an arrow leads there</param>
    protected void PointAt(Node target, bool isMain = true)
    {
        if (stateInfo.arrowPrefab is null)
            return;
        MarkersManager.Instance.TrySetArrowState(ArrowsKey, target, isMain, true);
        if (!pointedAt.Contains(target))
            pointedAt.Add(target);
    }

    protected void StopPointingAt(Node target)
    {
        if (pointedAt.Remove(target))
            MarkersManager.Instance.TrySetArrowState(ArrowsKey, target, false, false);
    }
}

namespace Content;

/// <summary>A reward along the bar of experience: still ahead, waiting to be opened, or opened.</summary>
public sealed class TaskRewardCard : PushButton
{
    private const float Side = 112, MainRewardScale = 1.25f;

    private static readonly PanelStyle ahead = Panels.Cream with { Radius = 26, Depth = 7, Outline = 4, Shadow = 0.2f };
    private static readonly PanelStyle reached = ahead with { Top = Colours.GreenLight, Bottom = Colours.Green, Lip = Colours.GreenDark };

    private readonly Image opened;
    private readonly Rays shine = new(Colours.Yellow.Fade(0.8f)) { Rect = new Rect(Side + 90, Side + 90), Components = { Endless.Spin(16) } };

    /// <param name="isMainReward">the last one is larger</param>
    public TaskRewardCard(TaskRewardSavedInfo saved, TaskGroupType type, int neededExperience, bool isMainReward) : base(ahead)
    {
        TaskRewardSavedInfo = saved;
        var look = CommonObjectsData.GetTaskGroupData(type);
        var side = isMainReward ? Side * MainRewardScale : Side;
        Rect = new Rect(side, side);
        opened = new Image(look.OpenedPackageIcon) { Rect = new Rect(58, 58) { At = Spot.TopRight, Own = Spot.Centre, X = -8, Y = -8 } };
        Node.Children.Add(shine);
        shine.Node.Order = 0;
        Children.Add(
            new Image(look.GetPackageIcon(isMainReward)) { Rect = new Rect(Length.Full - 14, Length.Full - 14) }, opened,
            new Label($"{neededExperience}", Lettering.Number.At(32)) { Rect = new Rect(100, 44) { At = Spot.Bottom, Own = Spot.Centre, Y = -12 } });
        UpdateState();
    }

    public TaskRewardSavedInfo TaskRewardSavedInfo { get; }

    public void UpdateState()
    {
        var state = TaskRewardSavedInfo.state;
        Panel.Style = state == TaskCardState.None ? ahead : reached;
        shine.Node.IsOn = state == TaskCardState.Completed;
        opened.Node.IsOn = state == TaskCardState.Collected;
        Button.IsOn = state != TaskCardState.Collected;
    }
}

namespace Content;

/// <summary>The tab of a group of tasks.</summary>
public sealed class TaskToggleView : PushButton
{
    public const float Height = 104;

    private static readonly PanelStyle plain = Panels.Wood with { Radius = 34, Depth = 12 };
    private static readonly PanelStyle chosen = plain with { Top = Panels.Yellow.Top, Bottom = Panels.Yellow.Bottom, Lip = Panels.Yellow.Lip };

    public TaskToggleView(TaskGroupType type) : base(plain)
    {
        TaskGroupType = type;
        Sound = ButtonSounds.Tab;
        Rect = new Rect(Length.Full, Height);
        var caption = CommonObjectsData.GetTaskGroupData(type).TaskGroupName;
        Children.Add(new Label(caption, Lettering.Key.At(46)) { Rect = new Rect(Length.Full - 40, Length.Full) });
    }

    public TaskGroupType TaskGroupType { get; }

    public bool IsSelected
    {
        get => Panel.Style == chosen;
        set => Panel.Style = value ? chosen : plain;
    }
}

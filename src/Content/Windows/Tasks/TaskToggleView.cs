namespace Content;

/// <summary>The tab of a group of tasks.</summary>
public sealed class TaskToggleView : Component
{
    public required CustomButton toggleButton;
    public required Label taskGroupText;

    /// <summary>Lies over the plain tab.</summary>
    public required Node selectedLook;

    public TaskGroupType TaskGroupType { get; private set; }

    public void Initialize(TaskGroupType type)
    {
        TaskGroupType = type;
        taskGroupText.Text = CommonObjectsData.GetTaskGroupData(type).TaskGroupName;
    }

    public void SetSelected(bool isSelected) => selectedLook.IsOn = isSelected;
}

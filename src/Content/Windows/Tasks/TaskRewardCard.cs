namespace Content;

/// <summary>A reward along the bar of experience: still ahead, waiting to be opened, or opened.</summary>
public sealed class TaskRewardCard : Component
{
    public required TaskExpItem neededExpItem;
    public required CustomButton claimButton;
    public required Image packageImage, openedImage;

    /// <summary>Lies behind the package once it is reached, and what shines while it waits.</summary>
    public required Node reachedLook, packageShineImage;

    /// <summary>The last one is larger.</summary>
    public float mainRewardScale = 1.25f;

    public TaskRewardSavedInfo TaskRewardSavedInfo { get; private set; } = null!;

    public void Initialize(TaskRewardSavedInfo saved, TaskGroupType type, int neededExperience, bool isMainReward)
    {
        TaskRewardSavedInfo = saved;
        var look = CommonObjectsData.GetTaskGroupData(type);
        packageImage.Picture = look.GetPackageIcon(isMainReward);
        openedImage.Picture = look.OpenedPackageIcon;
        neededExpItem.SetExpText(neededExperience);
        if (isMainReward)
            Node.Rect.Size *= mainRewardScale;
        UpdateState();
    }

    public void UpdateState()
    {
        var state = TaskRewardSavedInfo.state;
        reachedLook.IsOn = state != TaskCardState.None;
        packageShineImage.IsOn = state == TaskCardState.Completed;
        openedImage.Node.IsOn = state == TaskCardState.Collected;
        claimButton.Button.IsOn = state != TaskCardState.Collected;
    }
}

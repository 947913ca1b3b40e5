namespace Content;

/// <summary>A task: how far it has come, what it pays, and the way to it or to its pay.</summary>
public sealed class TaskCard : Component
{
    private const float CollectedAlpha = 0.6f;

    public required Label descriptionText, progressText;
    public required Image icon;
    public required Image progressBar;
    public required IPicture runningFill, completedFill;
    public required TaskExpItem taskExpItem;

    /// <summary>From where the stars fly.</summary>
    public required Node expRewardIconTransform;

    /// <summary>One of the three is there.</summary>
    public required CustomButton claimButton, goNowButton;
    public required Node collectedSign;

    /// <summary>Lies over the plain card while its pay waits.</summary>
    public required Node completedLook;

    private TaskInfo taskInfo = null!;

    public Node ExpRewardIconTransform => expRewardIconTransform;

    /// <summary>Where its badge goes.</summary>
    public Node AlertRect => claimButton.Node;

    public TaskSavedInfo TaskSavedInfo { get; private set; } = null!;
    public int AddedExpCount { get; private set; }

    public void Initialize(TaskInfo info, TaskSavedInfo saved, int experience, string description)
    {
        taskInfo = info;
        TaskSavedInfo = saved;
        AddedExpCount = experience;
        descriptionText.Text = description;
        icon.Picture = CommonObjectsData.GetTasksData(info.taskType).icon;
        taskExpItem.SetExpText(experience);
        UpdateState();
    }

    public void UpdateState()
    {
        progressText.Text = $"{Amount.Text((int)TaskSavedInfo.progress)}/{Amount.Text((int)taskInfo.count)}";
        progressBar.Fill = TaskSavedInfo.progress / taskInfo.count;
        progressBar.Picture = TaskSavedInfo.state == TaskCardState.None ? runningFill : completedFill;
        claimButton.Node.IsOn = completedLook.IsOn = TaskSavedInfo.state == TaskCardState.Completed;
        goNowButton.Node.IsOn = TaskSavedInfo.state == TaskCardState.None && taskInfo.LeadsSomewhere;
        collectedSign.IsOn = TaskSavedInfo.state == TaskCardState.Collected;
        Node.Need<Group>().Alpha = collectedSign.IsOn ? CollectedAlpha : 1;
    }
}

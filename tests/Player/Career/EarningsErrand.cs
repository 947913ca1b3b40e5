namespace Player;

/// <summary>Takes whatever has come in: rewards for cleared waves, tasks, and what gathered while he was away.</summary>
internal sealed class EarningsErrand() : Errand(MenuPartType.Game)
{
    public override Vector2? FindPress()
    {
        if (Scenes.Find<TasksWindow>() is { } tasks)
            return FindTaskReward(tasks);
        if (Scenes.Find<GameMenuWindow>() is not { } menu)
            return null;
        foreach (var key in (ReadOnlySpan<CustomButton>)[menu.IdleRewardButton, menu.WaveRewardButton, menu.TasksButton])
        {
            if (IsMarked(key) && Reach(key) is { } point)
                return point;
        }
        return null;
    }

    /// <summary>What a bar of tasks has reached, on any of the tabs.</summary>
    private static Vector2? FindTaskReward(TasksWindow window)
    {
        var reward = window.TaskRewardCards.FirstOrDefault(static card => card.TaskRewardSavedInfo.state == TaskCardState.Completed);
        var tab = window.TaskToggles.FirstOrDefault(static tab => !tab.IsSelected && IsMarked(tab));
        return Reach((CustomButton?)reward ?? tab);
    }
}

namespace Player;

/// <summary>Takes whatever has come in: rewards for cleared waves, tasks, and what gathered while he was away.</summary>
internal sealed class EarningsErrand() : Errand(MenuPartType.Game)
{
    public override Vector2? FindPress()
    {
        if (Scenes.Find<GameMenuWindow>() is not { } menu)
            return null;
        foreach (var key in (ReadOnlySpan<CustomButton>)[menu.idleRewardButton, menu.waveRewardsButton, menu.tasksButton])
        {
            if (IsMarked(key) && Reach(key) is { } point)
                return point;
        }
        return null;
    }
}

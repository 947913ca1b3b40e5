namespace Player;

/// <summary>Goes to the farm once a visit: as long as no attempt is missing.</summary>
internal sealed class FarmErrand() : Errand(MenuPartType.Game)
{
    public override Vector2? FindPress()
    {
        if (!ModesUtility.IsModesAvailable || SaveManager.GetModeSavedInfo(ModeType.FarmMode).remainingAttemptsCount < FullAttempts)
            return null;
        return Reach(Scenes.Find<FarmModeUICard>()?.StartButton ?? Scenes.Find<GameMenuWindow>()?.ModesButton);
    }

    private static int? FullAttempts => ModesUtility.GetModeRemoteInfo<BaseModeRemoteInfo>(ModeType.FarmMode)?.attemptsCount;
}

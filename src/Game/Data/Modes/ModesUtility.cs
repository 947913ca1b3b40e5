namespace Game;

/// <summary>Which game modes there are, and which of its levels a mode plays next.</summary>
public static class ModesUtility
{
    /// <summary>The player chose a mode in the menu.</summary>
    public static event Action<ModeType>? OnModeSelected;

    public static ModeType CurrentMode => SaveManager.ModeSavedInfos.modeType;

    public static bool IsModesAvailable =>
        AbTestController.ModeRemoteInfos is { isModesAvailable: true } infos && ProgressManager.CurrentLevelNumber >= infos.modesAvailableLevel;

    public static bool IsModeAvailable(ModeType modeType) => AbTestController.ModeRemoteInfos.availableModes.Contains(modeType);

    public static void TellOfChoice(ModeType modeType) => OnModeSelected?.Invoke(modeType);

    /// <summary>Only the farm has settings: they are the answer for every mode.</summary>
    public static T? GetModeRemoteInfo<T>(ModeType modeType) where T : BaseModeRemoteInfo => AbTestController.ModeRemoteInfos.farmModeRemoteInfo as T;

    /// <summary>Null when the mode has no levels. A list that has become shorter leads to its last one.</summary>
    public static T? GetCurrentModeLevel<T>(ModeType modeType) where T : BaseLevelRemoteInfo
    {
        if (GetModeRemoteInfo<ModeRemoteInfo<T>>(modeType)?.levelPathInfos is not { Count: > 0 } levels)
        {
            CustomDebug.LogError("No such remote info");
            return null;
        }
        var saved = SaveManager.GetModeSavedInfo(modeType);
        if (saved.currentSceneIndex >= levels.Count)
        {
            saved.currentSceneIndex = levels.Count - 1;
            SaveManager.SetModeSavedInfo(modeType, saved);
        }
        return levels[saved.currentSceneIndex];
    }

    /// <summary>After the last level comes the first.</summary>
    public static void IncreaseModeLevelIndex(ModeType modeType)
    {
        var saved = SaveManager.GetModeSavedInfo(modeType);
        var count = AbTestController.ModeRemoteInfos.farmModeRemoteInfo?.levelPathInfos.Count ?? 0;
        saved.currentSceneIndex = saved.currentSceneIndex + 1 < count ? saved.currentSceneIndex + 1 : 0;
        SaveManager.SetModeSavedInfo(modeType, saved);
    }
}

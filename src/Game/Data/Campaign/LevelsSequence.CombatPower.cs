namespace Game;

/// <summary>How strong the player should be for the present level.</summary>
public static partial class LevelsSequence
{
    /// <summary>Never below 0. A level of the pool builds on the one before it, so its answer is kept.</summary>
    public static int GetCurrentLevelCombatPower()
    {
        var path = GetCurrentLevelPath();
        int value;
        if (!IsRandomChunks)
        {
            if (LevelPrefabPathList!.levels!.Find(level => level.path == path) is not { } level)
                return 0;
            value = level.requiredCombatPower + SaveManager.AddedCombatPower;
        }
        else
        {
            if (SaveManager.LastLevelPath == path || GetRandomLevelCombatPower() is not { } info)
                return SaveManager.LevelCombatPower;
            value = (info.requiredCombatPowerFactor * SaveManager.LevelCombatPower).ToInt() + SaveManager.AddedCombatPower;
        }
        value = Math.Clamp(value, 0, Math.Max(0, AbTestController.CombatPowerRemoteInfo.maxLevelCombatPowerValue));
        SaveManager.LevelCombatPower = value;
        SaveManager.LastLevelPath = path;
        return value;
    }

    /// <summary>The first entry, unless a later one is meant for more levels and its own has been reached.</summary>
    private static RandomLevelCombatPower? GetRandomLevelCombatPower()
    {
        RandomLevelCombatPower? chosen = null;
        foreach (var info in AbTestController.CombatPowerRemoteInfo.randomLevelCombatPowerInfos)
        {
            var level = info.targetRandomLevelIndex;
            if (chosen is null || level <= ProgressManager.CurrentLevelNumber && level > chosen.targetRandomLevelIndex)
                chosen = info;
        }
        return chosen;
    }
}

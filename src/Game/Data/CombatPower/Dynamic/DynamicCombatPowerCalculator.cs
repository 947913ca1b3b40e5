namespace Game;

public static class DynamicCombatPowerCalculator
{
    /// <summary>After a level was won.</summary>
    public static void Recalculate()
    {
        var settings = AbTestController.DynamicCombatPowerSettings;
        if (!settings.isDynamicCombatPowerAvailable || ProgressManager.LastCompletedLevel < settings.minLevelForDynamicCombatPower)
            return;
        var levelPower = SaveManager.LevelCombatPower;
        var playerPower = CombatPowerUtility.GetTotalCombatPower();
        if (levelPower >= playerPower || GetDynamicCombatPowerInfo(settings, levelPower) is not { } info)
            return;
        var multiplier = GetCurrentCombatPowerCoefficient(info, playerPower, levelPower);
        if (multiplier > 0)
            SaveManager.AddedCombatPower += ((multiplier - 1) * levelPower).ToInt();
    }

    /// <summary>The entry with the highest start that the level's power reaches.</summary>
    public static DynamicCombatPowerInfo? GetDynamicCombatPowerInfo(DynamicCombatPowerSettings settings, int levelCombatPower) =>
        settings.dynamicCombatPowerInfos?.Where(info => info.minLevelCombatPower > -1 && info.minLevelCombatPower <= levelCombatPower)
            .MaxBy(info => info.minLevelCombatPower);

    /// <summary>-1 when the player is not strong enough for any.</summary>
    public static float GetCurrentCombatPowerCoefficient(DynamicCombatPowerInfo info, int playerCombatPower, int levelCombatPower)
    {
        var ratio = (float)playerCombatPower / levelCombatPower;
        return info.combatPowerCoefficients?.Where(step => step.playerCombatPowerToLevelCombatPower > -1 && step.playerCombatPowerToLevelCombatPower <= ratio)
            .MaxBy(step => step.playerCombatPowerToLevelCombatPower)?.levelCombatPowerMultiplayer ?? -1;
    }

    public static void ResetDynamicCombatPower() => SaveManager.AddedCombatPower = 0;
}

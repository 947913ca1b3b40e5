using System.Diagnostics.CodeAnalysis;

namespace Game;

public static partial class SaveManager
{
    /// <summary>A count of its own: the level to play follows from <see cref="ProgressManager.LastCompletedLevel"/>.</summary>
    public static int SavedLevelIndex
    {
        get => CustomPrefs.GetInt("SavedLevelIndex");
        set => CustomPrefs.SetInt("SavedLevelIndex", value);
    }

    /// <summary>Levels won in a row; below 0 levels lost.</summary>
    public static int SavedLevelFinishRange
    {
        get => CustomPrefs.GetInt("SavedLevelFinishRange");
        set => CustomPrefs.SetInt("SavedLevelFinishRange", value);
    }

    /// <summary>After a loss: wins count again once the campaign is past this level.</summary>
    public static int LevelToIncreaseDifficulty
    {
        get => CustomPrefs.GetInt("LevelToIncreaseDifficulty");
        set => CustomPrefs.SetInt("LevelToIncreaseDifficulty", value);
    }

    /// <summary>What the level of <see cref="LastLevelPath"/> recommends.</summary>
    public static int LevelCombatPower
    {
        get => CustomPrefs.GetInt("LevelCombatPower");
        set => CustomPrefs.SetInt("LevelCombatPower", value);
    }

    public static string LastLevelPath
    {
        get => CustomPrefs.GetString("LastLevelPath");
        set => CustomPrefs.SetString("LastLevelPath", value);
    }

    /// <summary>Added to what levels recommend, because the player was far too strong for them.</summary>
    public static int AddedCombatPower
    {
        get => CustomPrefs.GetInt("AddedCombatPower");
        set => CustomPrefs.SetInt("AddedCombatPower", value);
    }

    [AllowNull]
    public static LevelPathList CurrentRandomLevelPathList
    {
        get => CustomPrefs.GetObjectValue("CurrentRandomLevelPathList", new LevelPathList());
        set => CustomPrefs.SetObjectValue("CurrentRandomLevelPathList", value);
    }

    [AllowNull]
    public static List<string> CompletedRandomLevelsSequence
    {
        get => CustomPrefs.GetObjectValue("CompletedRandomLevels", new List<string>());
        set => CustomPrefs.SetObjectValue("CompletedRandomLevels", value);
    }

    public static ModeSavedInfos ModeSavedInfos
    {
        get => CustomPrefs.GetObjectValue("ModeSavedInfos", new ModeSavedInfos());
        set => CustomPrefs.SetObjectValue("ModeSavedInfos", value);
    }

    /// <summary>A record under the key of an older version is moved to the new one, in place of what stood there.</summary>
    public static ModeSavedInfo GetModeSavedInfo(ModeType mode)
    {
        var oldKey = $"{(mode == ModeType.TowerDefenceMode ? "PlayMode" : mode)}FarmModeSavedInfo";
        if (!CustomPrefs.HasKey(oldKey))
            return CustomPrefs.GetObjectValue(ModeKey(mode), new ModeSavedInfo());
        var info = CustomPrefs.GetObjectValue(oldKey, new ModeSavedInfo());
        SetModeSavedInfo(mode, info);
        DeleteMovedKey(oldKey);
        return info;
    }

    public static void SetModeSavedInfo(ModeType mode, ModeSavedInfo info) => CustomPrefs.SetObjectValue(ModeKey(mode), info);

    private static string ModeKey(ModeType mode) => $"{(int)mode}ModeSavedInfo";
}

using System.Diagnostics.CodeAnalysis;

namespace Game;

public static partial class SaveManager
{
    /// <summary>The campaign's level in progress.</summary>
    public static LevelSavedInfo LevelSavedInfo
    {
        get => GetLevelSavedInfo(ModeType.TowerDefenceMode);
        set => SetLevelSavedInfo(ModeType.TowerDefenceMode, value);
    }

    public static ConstantLevelSavedInfo ConstantLevelSavedData
    {
        get => CustomPrefs.GetObjectValue("ConstantSavedLevelInfo", new ConstantLevelSavedInfo());
        set => CustomPrefs.SetObjectValue("ConstantSavedLevelInfo", value);
    }

    /// <summary>Of the level in progress.</summary>
    public static WaveSavedInfo LastWaveSavedInfo => LevelManager.LevelInProgress.Earnings.lastWave;

    public static int LevelSessionsCount
    {
        get => CustomPrefs.GetInt("LevelSessions");
        set => CustomPrefs.SetInt("LevelSessions", value);
    }

    /// <summary>False after a revive: the squad stands there already.</summary>
    public static bool IsLandFromHelicopter
    {
        get => CustomPrefs.GetBool("IsLandFromHelicopter", true);
        set => CustomPrefs.SetBool("IsLandFromHelicopter", value);
    }

    /// <summary>In the campaign's level in progress.</summary>
    public static float TotalPlayerUnitsDamage
    {
        get => GetTotalPlayerUnitsDamage(ModeType.TowerDefenceMode);
        set => SetTotalPlayerUnitsDamage(ModeType.TowerDefenceMode, value);
    }

    /// <summary>In the campaign's level in progress.</summary>
    [AllowNull]
    public static List<DefendUnitDamageInfo> DefendUnitDamageInfos
    {
        get => GetDefendUnitDamageInfos(ModeType.TowerDefenceMode);
        set => SetDefendUnitDamageInfos(ModeType.TowerDefenceMode, value);
    }

    public static int LevelFpsDropsCount
    {
        get => CustomPrefs.GetInt("LevelFpsDropsCount");
        set => CustomPrefs.SetInt("LevelFpsDropsCount", value);
    }

    /// <summary>Each mode has its own level in progress.</summary>
    public static LevelSavedInfo GetLevelSavedInfo(ModeType mode) => CustomPrefs.GetObjectValue(LevelKey(mode, "SavedLevelInfo"), new LevelSavedInfo(""));
    public static void SetLevelSavedInfo(ModeType mode, LevelSavedInfo info) => CustomPrefs.SetObjectValue(LevelKey(mode, "SavedLevelInfo"), info);

    public static float GetTotalPlayerUnitsDamage(ModeType mode) => CustomPrefs.GetFloat(LevelKey(mode, "TotalPlayerUnitsDamage"));
    public static void SetTotalPlayerUnitsDamage(ModeType mode, float value) => CustomPrefs.SetFloat(LevelKey(mode, "TotalPlayerUnitsDamage"), value);

    public static List<DefendUnitDamageInfo> GetDefendUnitDamageInfos(ModeType mode) =>
        CustomPrefs.GetObjectValue(LevelKey(mode, "DefenceUnitsDamageInfo"), new List<DefendUnitDamageInfo>());

    public static void SetDefendUnitDamageInfos(ModeType mode, List<DefendUnitDamageInfo>? value) =>
        CustomPrefs.SetObjectValue(LevelKey(mode, "DefenceUnitsDamageInfo"), value);

    /// <summary>The campaign's keys have no number in front.</summary>
    private static string LevelKey(ModeType mode, string name) => mode == ModeType.TowerDefenceMode ? name : $"{(int)mode}{name}";
}

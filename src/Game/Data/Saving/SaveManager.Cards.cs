using System.Diagnostics.CodeAnalysis;

namespace Game;

public static partial class SaveManager
{
    /// <summary>Setting null brings back the first squad.</summary>
    [AllowNull]
    public static List<CardSavedInfo> CardsSavedInfos
    {
        get => CustomPrefs.GetObjectValue("CardsSavedInfos", UnitCardsStorage.DefaultCardsSavedInfo);
        set => CustomPrefs.SetObjectValue("CardsSavedInfos", value);
    }

    public static UpgradeCardsSavedInfo UpgradeCardsSavedInfo
    {
        get => CustomPrefs.GetObjectValue("UpgradeCardsSavedInfo", new UpgradeCardsSavedInfo());
        set => CustomPrefs.SetObjectValue("UpgradeCardsSavedInfo", value);
    }

    public static Dictionary<TowerUnitType, TowerCardSavedInfo> TowersInfo
    {
        get => CustomPrefs.GetObjectValue("TowersSavedInfo", new Dictionary<TowerUnitType, TowerCardSavedInfo>());
        set => CustomPrefs.SetObjectValue("TowersSavedInfo", value);
    }

    public static List<TowerSavedAbilityInfo> TowerSkills
    {
        get => CustomPrefs.GetObjectValue("TowersSkillsSavedInfo", new List<TowerSavedAbilityInfo>());
        set => CustomPrefs.SetObjectValue("TowersSkillsSavedInfo", value);
    }

    public static List<VehicleType> UnlockedVehicleUnits
    {
        get => CustomPrefs.GetObjectValue("UnlockedVehicleUnits", new List<VehicleType>());
        set => CustomPrefs.SetObjectValue("UnlockedVehicleUnits", value);
    }

    /// <summary>Towers whose introduction was seen.</summary>
    public static List<TowerUnitType> WatchedTowers
    {
        get => CustomPrefs.GetObjectValue("WatchedTowerUnits", new List<TowerUnitType>());
        set => CustomPrefs.SetObjectValue("WatchedTowerUnits", value);
    }
}

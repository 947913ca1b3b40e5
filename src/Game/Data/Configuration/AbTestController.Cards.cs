namespace Game;

public static partial class AbTestController
{
    private static UnitsRemoteInfo? cardsUpgradesByType;
    private static TowersRemoteInfo? towerRemoteInfo;
    private static CombatPowerRemoteInfo? combatPowerRemoteInfo;

    public static UnitsRemoteInfo CardsUpgradesByType => cardsUpgradesByType ??= Read<UnitsRemoteInfo>(Config.units_upgrades_by_type);
    public static List<CardsSprayingModel>? CardsSprayingByType => ReadOrNone<List<CardsSprayingModel>>(Config.cards_spraying_by_type);
    public static TowersRemoteInfo TowerRemoteInfo => towerRemoteInfo ??= Read<TowersRemoteInfo>(Config.tower_upgrades);
    public static int TowerUpgradeAvailableLevel => Config.tower_upgrade_available_level;
    public static RemoteSkillSettingsInfoList RemoteSkillSettingInfo => Read<RemoteSkillSettingsInfoList>(Config.remote_skill_settings_info);
    public static int MinRankForAbilityFromPackage => Config.min_rank_for_ability;
    public static CombatPowerRemoteInfo CombatPowerRemoteInfo => combatPowerRemoteInfo ??= Read<CombatPowerRemoteInfo>(Config.combat_power_remote_info);
    public static DynamicCombatPowerSettings DynamicCombatPowerSettings => Read<DynamicCombatPowerSettings>(Config.dynamic_combat_power_settings);
    public static RanksDataList RanksDataList => Read<RanksDataList>(Config.ranks_data_list);
    public static Dictionary<PlayerUnitType, int>? LockedCharactersByRank => ReadOrNone<Dictionary<PlayerUnitType, int>>(Config.locked_character_by_rank);
    public static List<PlaceUnlockSettings>? LockedPlacesSettings => ReadOrNone<List<PlaceUnlockSettings>>(Config.locked_places_settings);
    public static UpgradePopUpButtonsInfo UpgradePopUpButtonsInfo => Read<UpgradePopUpButtonsInfo>(Config.upgrade_pop_up_buttons_info);
}

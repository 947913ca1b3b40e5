namespace Game;

/// <summary>The balance of the game: one field for each remote key, called like it. A flag is on at exactly 1.</summary>
public sealed class PlexaGameConfig
{
    [PlexaJson(typeof(PregeneratedLevelPathList))] public string? pregenerated_levels;
    [PlexaJson(typeof(LevelPathList))] public string? pregenerated_random_levels;
    public float main_base_hp_multiplayer;
    [PlexaJson(typeof(List<LevelRemoteInfo>))] public string? level_remote_infos;
    public float respawn_delay;
    [PlexaBool] public int is_show_reward_button_with_delay;
    public float show_reward_button_delay;
    [PlexaBool] public int is_end_level_reward_shown;
    [PlexaJson(typeof(Dictionary<PackageType, PackageObjectInfo>))] public string? shop_packages_infos;
    [PlexaJson(typeof(Dictionary<PlayerUnitType, int>))] public string? locked_character_by_rank;
    [PlexaJson(typeof(List<PlaceUnlockSettings>))] public string? locked_places_settings;
    [PlexaJson(typeof(UnitsRemoteInfo))] public string? units_upgrades_by_type;
    [PlexaJson(typeof(List<CardsSprayingModel>))] public string? cards_spraying_by_type;
    public int money_by_squad_screen_ads;
    [PlexaJson(typeof(Dictionary<int, int>))] public string? ads_rank_points_by_level;
    [PlexaJson(typeof(LevelGoldChestsSettings))] public string? level_gold_chests_settings;
    [PlexaBool] public int should_change_resources_on_spawned_chests;
    [PlexaJson(typeof(List<EnemyStatsCoefficient>))] public string? default_enemy_stats_coefficient_by_watched_chests;
    [PlexaJson(typeof(DynamicCoefficients))] public string? dynamic_enemy_stats_coefficients;
    [PlexaJson(typeof(CombatPowerRemoteInfo))] public string? combat_power_remote_info;
    [PlexaJson(typeof(Dictionary<int, EnemyStatsCoefficient>))] public string? level_additional_enemy_stats_coefficient;
    public float added_money_percent_on_end_screen;
    [PlexaJson(typeof(TowersRemoteInfo))] public string? tower_upgrades;
    public int min_rank_for_ability;
    [PlexaJson(typeof(UpgradePopUpButtonsInfo))] public string? upgrade_pop_up_buttons_info;
    public int tower_upgrade_available_level;
    [PlexaJson(typeof(AutoRushModeInfo))] public string? auto_rush_mode_info;
    [PlexaBool] public int is_decreasing_wave_after_lose;
    [PlexaJson(typeof(TasksRemoteInfo))] public string? tasks_remote_info;
    [PlexaJson(typeof(DailyRewardPanelInfo))] public string? give_free_reward_ticket_info;
    public int show_leave_level_warning_until_wave;
    [PlexaJson(typeof(PackageBoostSettings))] public string? package_boost_settings;
    [PlexaBool] public int is_buy_x10_package_available;
    [PlexaJson(typeof(ReviveForGoldSettings))] public string? revive_for_gold_settings;
    [PlexaBool] public int is_show_preview_button;
    [PlexaBool] public int is_separated_shop_packs;
    [PlexaJson(typeof(Dictionary<PackageType, PackageObjectInfo>))] public string? separated_shop_packages_infos;
    [PlexaJson(typeof(RanksDataList))] public string? ranks_data_list;
    [PlexaBool] public int is_first_tower_tutorial;
    public int show_towers_upgrade_arrow_until_level;
    [PlexaJson(typeof(List<int>))] public string? available_buy_n_packages;
    [PlexaJson(typeof(DynamicCombatPowerSettings))] public string? dynamic_combat_power_settings;
    [PlexaBool] public int is_save_chests_currency_collect;
    [PlexaBool] public int is_special_transport_on_levels;
    [PlexaJson(typeof(RemoteSkillSettingsInfoList))] public string? remote_skill_settings_info;
    [PlexaJson(typeof(RemoteWaveRewardSettings))] public string? remote_wave_reward_settings;
    [PlexaJson(typeof(ModeRemoteInfos))] public string? mode_remote_infos;
    [PlexaJson(typeof(RemoteIdleRewardInfo))] public string? remote_idle_reward_info;
    [PlexaJson(typeof(RemoteBaseDefaultSettings))] public string? remote_base_default_settings;
    [PlexaBool] public int is_infinity_reward_on_towers;
    [PlexaJson(typeof(HelpBomberPlaneSettings))] public string? help_bomber_plane_settings;
    [PlexaBool] public int is_enemy_fire_plane_available;
    [PlexaBool] public int is_enemy_towers_enabled;
    [PlexaJson(typeof(DamageMultiplayerByHealthFactor))] public string? base_taken_damage_multiplayer_by_health_factor;
    public float base_takenDamage_multiplayer_from_bosses = 1;
    [PlexaBool] public int is_new_levels_settings;

    public PlexaGameConfig Copy() => (PlexaGameConfig)MemberwiseClone();

    /// <summary>All values become those of another balance.</summary>
    public void Become(PlexaGameConfig other)
    {
        foreach (var field in GetType().GetFields())
            field.SetValue(this, field.GetValue(other));
        Caches.Clear();
    }
}

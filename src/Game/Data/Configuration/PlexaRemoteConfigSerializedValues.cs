namespace Game;

/// <summary>The records of the balance as their authors write them: the compiler guards every name, and no JSON is typed by hand.</summary>
public sealed class PlexaRemoteConfigSerializedValues
{
    public PregeneratedLevelPathList? pregenerated_levels;
    public LevelPathList? pregenerated_random_levels;
    public List<LevelRemoteInfo>? level_remote_infos;
    public Dictionary<PackageType, PackageObjectInfo>? shop_packages_infos;
    public Dictionary<PlayerUnitType, int>? locked_character_by_rank;
    public List<PlaceUnlockSettings>? locked_places_settings;
    public UnitsRemoteInfo? units_upgrades_by_type;
    public List<CardsSprayingModel>? cards_spraying_by_type;
    public Dictionary<int, int>? ads_rank_points_by_level;
    public LevelGoldChestsSettings? level_gold_chests_settings;
    public List<EnemyStatsCoefficient>? default_enemy_stats_coefficient_by_watched_chests;
    public DynamicCoefficients? dynamic_enemy_stats_coefficients;
    public CombatPowerRemoteInfo? combat_power_remote_info;
    public Dictionary<int, EnemyStatsCoefficient>? level_additional_enemy_stats_coefficient;
    public TowersRemoteInfo? tower_upgrades;
    public UpgradePopUpButtonsInfo? upgrade_pop_up_buttons_info;
    public AutoRushModeInfo? auto_rush_mode_info;
    public TasksRemoteInfo? tasks_remote_info;
    public DailyRewardPanelInfo? give_free_reward_ticket_info;
    public PackageBoostSettings? package_boost_settings;
    public ReviveForGoldSettings? revive_for_gold_settings;
    public Dictionary<PackageType, PackageObjectInfo>? separated_shop_packages_infos;
    public RanksDataList? ranks_data_list;
    public List<int>? available_buy_n_packages;
    public DynamicCombatPowerSettings? dynamic_combat_power_settings;
    public RemoteSkillSettingsInfoList? remote_skill_settings_info;
    public RemoteWaveRewardSettings? remote_wave_reward_settings;
    public ModeRemoteInfos? mode_remote_infos;
    public RemoteIdleRewardInfo? remote_idle_reward_info;
    public RemoteBaseDefaultSettings? remote_base_default_settings;
    public HelpBomberPlaneSettings? help_bomber_plane_settings;
    public DamageMultiplayerByHealthFactor? base_taken_damage_multiplayer_by_health_factor;

    /// <summary>Each record becomes the text of the key that is called like it. What is left out stays empty, and is then off or neutral.</summary>
    public void WriteInto(PlexaGameConfig config)
    {
        foreach (var field in GetType().GetFields())
            typeof(PlexaGameConfig).GetField(field.Name)!.SetValue(config, field.GetValue(this) is { } record ? QanJson.ToJson(record) : "");
    }
}

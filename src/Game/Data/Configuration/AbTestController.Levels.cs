namespace Game;

public static partial class AbTestController
{
    private static List<LevelRemoteInfo>? levelRemoteInfos;
    private static ModeRemoteInfos? modeRemoteInfos;

    public static PregeneratedLevelPathList? PregeneratedLevelPaths => ReadOrNone<PregeneratedLevelPathList>(Config.pregenerated_levels);
    public static LevelPathList? PregeneratedRandomLevelPaths => ReadOrNone<LevelPathList>(Config.pregenerated_random_levels);
    public static List<LevelRemoteInfo>? LevelRemoteInfos => levelRemoteInfos ??= ReadOrNone<List<LevelRemoteInfo>>(Config.level_remote_infos);
    public static ModeRemoteInfos ModeRemoteInfos => modeRemoteInfos ??= Read<ModeRemoteInfos>(Config.mode_remote_infos);
    public static LevelGoldChestsSettings? LevelGoldChestsSettings => ReadOrNone<LevelGoldChestsSettings>(Config.level_gold_chests_settings);
    public static bool ShouldChangeResourcesOnSpawnedChests => Config.should_change_resources_on_spawned_chests == 1;
    public static bool IsSaveChestsCurrencyCollect => Config.is_save_chests_currency_collect == 1;
    public static bool IsSpecialTransportOnLevels => Config.is_special_transport_on_levels == 1;
    public static bool IsNewLevelsSettings => Config.is_new_levels_settings == 1;
    public static AutoRushModeInfo AutoRushModeInfo => Read<AutoRushModeInfo>(Config.auto_rush_mode_info);
    public static HelpBomberPlaneSettings HelpBomberPlaneSettings => Read<HelpBomberPlaneSettings>(Config.help_bomber_plane_settings);
    public static float RespawnDelay => Config.respawn_delay;
    public static bool IsDecreaseWaveAfterLose => Config.is_decreasing_wave_after_lose == 1;
    public static int ShowLeaveLevelWarningUntilWave => Config.show_leave_level_warning_until_wave;
    public static bool IsFirstTowerTutorial => Config.is_first_tower_tutorial == 1;
    public static int ShowTowersUpgradeArrowUntilLevel => Config.show_towers_upgrade_arrow_until_level;
    public static bool IsInfinityRewardOnTowers => Config.is_infinity_reward_on_towers == 1;
}

namespace Game;

public static partial class AbTestController
{
    private static DamageMultiplayerByHealthFactor? damageMultiplayerByHealthFactor;

    public static List<EnemyStatsCoefficient> EnemyStatsCoefficientsByWatchedChests =>
        Read<List<EnemyStatsCoefficient>>(Config.default_enemy_stats_coefficient_by_watched_chests);
    public static DynamicCoefficients DynamicCoefficientsByLevelEnd => Read<DynamicCoefficients>(Config.dynamic_enemy_stats_coefficients);
    public static Dictionary<int, EnemyStatsCoefficient>? LevelAdditionalEnemyStatsCoefficients =>
        ReadOrNone<Dictionary<int, EnemyStatsCoefficient>>(Config.level_additional_enemy_stats_coefficient);
    public static bool IsEnemyFirePlaneAvailable => Config.is_enemy_fire_plane_available == 1;
    public static bool IsEnemyTowersEnabled => Config.is_enemy_towers_enabled == 1;
    public static float MainBaseHpMultiplayer => Config.main_base_hp_multiplayer;
    public static RemoteBaseDefaultSettings RemoteBaseDefaultSettings => Read<RemoteBaseDefaultSettings>(Config.remote_base_default_settings);
    public static DamageMultiplayerByHealthFactor? DamageMultiplayerByHealthFactor =>
        damageMultiplayerByHealthFactor ??= ReadOrNone<DamageMultiplayerByHealthFactor>(Config.base_taken_damage_multiplayer_by_health_factor);
    public static float BaseTakenDamageMultiplierFromBosses => Config.base_takenDamage_multiplayer_from_bosses;
}

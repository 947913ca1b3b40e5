namespace Content;

/// <summary>What the game costs, gives and asks.</summary>
public static class Balance
{
    private const int On = 1;

    public static readonly PlexaDefaultConfig Shipped = new(
        new PlexaGameConfig
        {
            main_base_hp_multiplayer = 1,
            respawn_delay = 5, // seconds
            is_enemy_towers_enabled = On,
            is_enemy_fire_plane_available = On,
            is_first_tower_tutorial = On,

            should_change_resources_on_spawned_chests = On,
            is_save_chests_currency_collect = On,

            is_end_level_reward_shown = On,
            added_money_percent_on_end_screen = 0.5f, // a factor: half of what was earned once more
            show_leave_level_warning_until_wave = 3,

            is_show_preview_button = On,
            tower_upgrade_available_level = 3,
            min_rank_for_ability = 3,

            is_separated_shop_packs = On,
            is_buy_x10_package_available = On,
            is_show_reward_button_with_delay = On,
            show_reward_button_delay = 1800, // seconds
            money_by_squad_screen_ads = 150,
        },
        new PlexaRemoteConfigSerializedValues
        {
            pregenerated_levels = Campaign.Handmade,
            pregenerated_random_levels = Campaign.Pool,
            mode_remote_infos = FarmVisits.Table,
            level_remote_infos = Campaign.StrongLevels,

            default_enemy_stats_coefficient_by_watched_chests = Difficulty.ByChests,
            level_additional_enemy_stats_coefficient = Difficulty.Growth,
            dynamic_enemy_stats_coefficients = Difficulty.AfterWinsAndLosses,
            combat_power_remote_info = Difficulty.CombatPower,
            dynamic_combat_power_settings = Difficulty.ForStrongPlayers,

            level_gold_chests_settings = Helps.GoldChests,
            auto_rush_mode_info = Helps.Rush,
            help_bomber_plane_settings = Helps.BomberPlane,
            revive_for_gold_settings = Helps.Revival,

            units_upgrades_by_type = SoldierCards.Upgrades,
            cards_spraying_by_type = SoldierCards.Refunds,
            tower_upgrades = TowerCards.Upgrades,
            upgrade_pop_up_buttons_info = SoldierCards.Offers,

            ranks_data_list = Ranks.Thresholds,
            locked_character_by_rank = Ranks.Soldiers,
            locked_places_settings = Ranks.Places,
            ads_rank_points_by_level = Ranks.OfferedPoints,

            separated_shop_packages_infos = Packages.Shop,
            shop_packages_infos = Packages.PlainShop,
            package_boost_settings = Packages.Boost,
            available_buy_n_packages = [3, 10],
            give_free_reward_ticket_info = DailyOffers.Table,

            remote_wave_reward_settings = WaveRewards.Table,
            remote_idle_reward_info = IdleEarnings.Table,
            tasks_remote_info = Tasks.Table,
        });
}

namespace Content;

/// <summary>What the game costs, gives and asks.</summary>
public static class Balance
{
    public static readonly PlexaDefaultConfig Shipped = new(
        new PlexaGameConfig
        {
            main_base_hp_multiplayer = 1,
            respawn_delay = 5,
            tower_upgrade_available_level = 3,
            min_rank_for_ability = 3,
        },
        new PlexaRemoteConfigSerializedValues
        {
            pregenerated_levels = Campaign.Handmade,
            pregenerated_random_levels = Campaign.Pool,
            units_upgrades_by_type = SoldierCards.Upgrades,
            tower_upgrades = TowerCards.Upgrades,
            cards_spraying_by_type = SoldierCards.Refunds,
        });
}

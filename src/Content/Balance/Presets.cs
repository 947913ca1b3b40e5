namespace Content;

/// <summary>Other ways to play, as tables of changed values: they show what the shipped balance leaves out. Version 2 is the first of them.</summary>
public static class Presets
{
    private const string Folder = "DefaultConfigVersions/";

    private static readonly (string Name, Func<string[]> Rows)[] tables =
    [
        ("NewLevels", static () => [Row(nameof(PlexaGameConfig.is_new_levels_settings), 1)]),
        ("PlainShop", static () => [Row(nameof(PlexaGameConfig.is_separated_shop_packs), 0)]),
        ("HardLoss", static () =>
        [
            Row(nameof(PlexaGameConfig.is_decreasing_wave_after_lose), 1),
            Row(nameof(PlexaGameConfig.revive_for_gold_settings), new ReviveForGoldSettings { isReviveForGold = true, revivePrice = 30 }),
        ]),
        ("Gentle", static () =>
        [
            Row(nameof(PlexaGameConfig.is_special_transport_on_levels), 1), Row(nameof(PlexaGameConfig.is_infinity_reward_on_towers), 1),
            Row(nameof(PlexaGameConfig.base_taken_damage_multiplayer_by_health_factor),
                new DamageMultiplayerByHealthFactor { multiplierCurveByHealthFactor = Curve.Line(1, 0.4f) }),
        ]),
        ("Rich", EverythingForOne),
    ];

    public static readonly TextAsset[] All =
    [
        new(Folder + "DefaultConfigsPaths", string.Join('\n', tables.Select(static table => table.Name))),
        .. tables.Select(static table => new TextAsset(Folder + table.Name, () => string.Join('\n', table.Rows()))),
    ];

    private static string[] EverythingForOne()
    {
        var soldiers = SoldierCards.Upgrades;
        var towers = TowerCards.Upgrades;
        var packages = Packages.Shop;
        var places = Ranks.Places;
        var levels = soldiers.unitsUpgradesList.SelectMany(static kind => kind.overridenCardLevelInfos)
            .Concat(towers.towerUpgradesList.SelectMany(static kind => kind.overridenCardLevelsInfo));
        foreach (var level in levels.Concat(soldiers.cardLevelInfos).Concat(towers.cardLevelsInfo))
            (level.cardsCount, level.moneyCount) = (1, 1);
        foreach (var package in packages.Values)
            package.priceValue?.currencyValue = 1;
        foreach (var place in places)
            place.price = Math.Min(place.price, 1);
        return
        [
            Row(nameof(PlexaGameConfig.units_upgrades_by_type), soldiers), Row(nameof(PlexaGameConfig.tower_upgrades), towers),
            Row(nameof(PlexaGameConfig.separated_shop_packages_infos), packages), Row(nameof(PlexaGameConfig.locked_places_settings), places),
        ];
    }

    private static string Row(string key, int value) => $"{key},INT,{value},0,0,";

    private static string Row(string key, object record) => $"{key},JSON,\"{QanJson.ToJson(record).Replace("\"", "\"\"")}\",0,0,";
}

/*
 * Offers one shared ISdk to the game, together with the names of the places where advertisements
 * may appear. QanApp.Begin hands its publisher to init before the first scene; whoever reads Sdk
 * without that gets an OwnSdk, made on the spot. Starting the services also applies balance.csv
 * when it lies beside the program, and a table that cannot be read or has faults is undone as a
 * whole. A reset of App drops the services, so the next read of Sdk goes through init again.
 */
namespace Game;

/// <summary>Starts the publisher's services and holds them. Also the places at which advertisements are offered.</summary>
public static class PlexaApp
{
    /// <summary>
    /// PlexaController.ShowInterstitial takes such a name and may leave the advertisement out.
    /// </summary>
    public const string
        InterstitialWaveStart = "ad_interstitial_wave_start",
        InterstitialWaveEnd = "ad_interstitial_wave_end",
        InterstitialLevelWin = "ad_interstitial_level_win",
        InterstitialLevelLose = "ad_interstitial_level_lose",
        InterstitialGoHome = "ad_interstitial_go_home",
        InterstitialLoadGameScene = "ad_interstitial_load_game_scene",
        InterstitialLoadMenuScene = "ad_interstitial_load_menu_scene",
        InterstitialLoadFarmScene = "ad_interstitial_load_farm_scene";

    /// <summary>
    /// The same name serves to ask for, offer and show a rewarded advertisement, so the three must
    /// agree.
    /// </summary>
    public const string
        RewardedRevive = "ad_rewarded_revive",
        RewardedHealBase = "ad_rewarded_heal_base",
        RewardedVehicle = "ad_rewarded_vehicle",
        RewardedChest = "ad_rewarded_chest",
        RewardedHelpBomb = "ad_rewarded_help_bomb",
        RewardedHelpBomberPlane = "ad_rewarded_help_bomber_plane",
        RewardedJetpackBooster = "ad_rewarded_jatpack_booster",
        RewardedBuyPackage = "ad_rewarded_buy_package",
        RewardedPackageBoost = "ad_rewarded_package_boost",
        RewardedSquadScreenMoney = "ad_rewarded_squad_screen_money",
        RewardedRankPoints = "ad_rewarded_rank_points",
        RewardedMoneyOnEndScreen = "ad_rewarded_money_on_end_screen",
        RewardedUpgradePopUpCurrency = "ad_rewarded_upgrade_pop_up_currency",
        RewardedUpgradePopUpCards = "ad_rewarded_upgrade_pop_up_cards",
        RewardedStartRushMode = "ad_rewarded_start_rush_mode",
        RewardedQuickIdleReward = "ad_rewarded_quick_idle_reward",
        RewardedBuiltUpgradedUnit = "ad_rewarded_built_upgraded_unit",
        RewardedDetonator = "ad_rewarded_detonator",
        RewardedFourthStar = "ad_rewarded_fourth_star";

    /// <summary>Beside the program: a table with values that replace those of the game.</summary>
    public static readonly string ChangedBalance = System.IO.Path.Combine(AppContext.BaseDirectory, "balance.csv");

    /// <summary>
    /// Null before the first start and after a reset.
    /// </summary>
    private static ISdk? sdk;

    static PlexaApp() => App.AtReset(static () =>
    {
        (sdk as IDisposable)?.Dispose();
        // Without this, Sdk would go on handing out services that are already disposed.
        sdk = null;
    });

    public static ISdk Sdk => sdk ?? init();

    /// <summary>Before the first scene. Without a publisher the game serves itself.</summary>
    public static ISdk init(ISdk? with = null)
    {
        sdk = with ?? new OwnSdk();
        if (File.Exists(ChangedBalance))
            ChangeBalance();
        return sdk;
    }

    /// <summary>To nothing that would only fail in the middle of a game.</summary>
    private static void ChangeBalance()
    {
        // Taken before the import, which changes the shared config in place and may stop half-way.
        var shipped = PlexaDefaultConfig.Config.Copy();
        try
        {
            PlexaDefaultConfigImporter.ImportCsv(ChangedBalance);
            // No faults join to an empty text and pass; otherwise the throw leads to the same way
            // back as an unreadable file.
            if (string.Join(' ', BalanceCheck.FindFaults()) is { Length: > 0 } faults)
                throw new InvalidDataException($"{ChangedBalance}: {faults}");
        }
        catch (Exception error) when (error is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            PlexaDefaultConfig.Config.Become(shipped);
            Log.Error($"The balance stays as it is. {error.Message}");
        }
    }
}

using System.Globalization;

namespace Game;

/// <summary>Every text that is put together, in the player's language.</summary>
public static class LocalizedTexts
{
    public const string
        PCS_TEXT_KEY = "universal_pcs",
        UNLOCKED_TEXT_KEY = "universal_unlockedonlocation",
        COMING_SOON_TEXT_KEY = "comingsoontext_comingsoon",
        COMBAT_POWER_RECOMMENDED_KEY = "combatpower_recommended",
        COMBAT_POWER_SINGLE_KEY = "combatpower_single",
        COMBAT_POWER_TOTAL_KEY = "combatpower_total",
        COMBAT_POWER_SQUAD_KEY = "combatpower_squad",
        REFRESHES_IN_PATTERN_KEY = "universal_refreshes_in",
        CLEAR_LEVEL_KEY = "newlevelrewardwindow_clearleveltoclaim",
        CLEAR_LEVEL_TO_UNLOCK_KAY = "levelspreviewwindow_clearleveltounlock",
        CLEAR_LEVEL_TO_CLAIM_KAY = "levelspreviewwindow_clearleveltoclaim",
        RESOURCE_GOLD_TEXT_KEY = "resource_gold",
        CARDS_TEXT_KEY = "containspanelitemcards_cards",
        LEVEL_TEXT_KEY = "universal_level",
        CARD_LEVEL_TEXT_KEY = "universal_cardlevel",
        IDLE_REWARD_TIME_KEY = "idlerewardwindow_maintime",
        AVAILABLE_IN_TIME_KEY = "idlerewardwindow_availableintime",
        GET_FUTURE_IDLE_REWARD_KEY = "quickrewardpanel_getminutesofafkearningsimmediately",
        EARNING_IN_HOUR_KEY = "idlerewardwindow_inhourbar",
        MAX_AFK_TIME_KEY = "idlerewardwindow_maxafk",
        MODE_UI_CARD_INFO_KEY = "modeuicard_info",
        VISITS_LEFT_KEY = "modeuicard_visitsleft",
        MODE_FARM_KEY = "mode_farm",
        CAPTURE_FLAG_KEY = "gatestutorialuicontroller_captureflag",
        DESTROY_ENEMY_BASE_KEY = "gatestutorialuicontroller_destroyenemybase",
        LOCK_WAVE_GATE_KEY = "wavegate_completewavetounlock";

    /// <summary>Left in a pattern for whoever fills in the value.</summary>
    public const string FORMAT_ZERO_VALUE = "{0}";

    public const string SIZE_FORMAT = "<size={0}%>{1}</size>";

    private const string PowerColour = "#FFC200", MinutesColour = "#F7A733";

    /// <summary>They stand on cream, among brown letters.</summary>
    private const string GoldColour = "#C77708", MoneyColour = "#3E9E22";

    public static string ComingSoonText => PlexaController.GetLocalizedString(COMING_SOON_TEXT_KEY);
    public static string ModeUICardInfoText => Get(MODE_UI_CARD_INFO_KEY, GoldColour, MoneyColour);

    /// <summary>Waits for the value.</summary>
    public static string CombatPowerPattern => Get(COMBAT_POWER_SINGLE_KEY, PowerColour, FORMAT_ZERO_VALUE);

    /// <summary>Waits for the value.</summary>
    public static string TotalCombatPowerPattern => Get(COMBAT_POWER_TOTAL_KEY, PowerColour, FORMAT_ZERO_VALUE);

    public static string GetCombatPowerText(string colorHex, int combatPower) => Get(COMBAT_POWER_SINGLE_KEY, colorHex, Amount.Text(combatPower));
    public static string GetCombatPowerText(string colorHex, string combatPower) => Get(COMBAT_POWER_SINGLE_KEY, colorHex, combatPower);
    public static string GetTotalCombatPowerText(string colorHex, int combatPower) => Get(COMBAT_POWER_TOTAL_KEY, colorHex, Amount.Text(combatPower));
    public static string GetSquadCombatPowerText(string colorHex, int combatPower) => Get(COMBAT_POWER_SQUAD_KEY, colorHex, Amount.Text(combatPower));
    public static string GetRecommendedCombatPowerText(string colorHex, int combatPower) => Get(COMBAT_POWER_RECOMMENDED_KEY, colorHex, Amount.Text(combatPower));

    public static string GetPcsText(int count) => GetPcsText(count.ToString(CultureInfo.InvariantCulture));
    public static string GetPcsText(string count) => Get(PCS_TEXT_KEY, count);
    public static string GetLevelText(int level) => Get(LEVEL_TEXT_KEY, level);

    /// <summary>Of soldiers and towers: some languages count them otherwise than battles.</summary>
    public static string GetCardLevelText(int level) => Get(CARD_LEVEL_TEXT_KEY, level);

    /// <summary>Only the farm has a name.</summary>
    public static string GetModeNameText(ModeType modeType) => modeType == ModeType.FarmMode ? PlexaController.GetLocalizedString(MODE_FARM_KEY) : "";

    public static string GetRefreshesInText(TimeSpan span, TimeConvert format, TimeConvert totalValues) =>
        Get(REFRESHES_IN_PATTERN_KEY, span.ToTimeFormat(format, totalsValues: totalValues));

    public static string GetVisitsLeftText(int visits) => Get(VISITS_LEFT_KEY, visits);

    /// <summary>A whole day is 24 hours, and not none.</summary>
    public static string GetRefreshesInText(float seconds, TimeConvert format) =>
        GetRefreshesInText(TimeSpan.FromSeconds(seconds), format, totalValues: TimeConvert.Hours);

    public static string GetUnlockedOnLocationText(int locationNumber) => Get(UNLOCKED_TEXT_KEY, locationNumber);
    public static string GetClearWaveAndLevelText(int wave, int level) => Get(CLEAR_LEVEL_KEY, wave, level);
    public static string GetClearLevelToUnlock(int level) => Get(CLEAR_LEVEL_TO_UNLOCK_KAY, level);
    public static string GetClearLevelToClaim(int level) => Get(CLEAR_LEVEL_TO_CLAIM_KAY, level);

    public static string GetIdleRewardTime(int hours, int minutes) => Get(IDLE_REWARD_TIME_KEY, hours, minutes);
    public static string GetAvailableInTime(float seconds, TimeConvert convert) => Get(AVAILABLE_IN_TIME_KEY, seconds.ToTimeFormat(convert));

    /// <param name="timeTextSize">Percent.</param>
    public static string GetAvailableInTime(TimeSpan span, float timeTextSize, TimeConvert convert) =>
        Get(AVAILABLE_IN_TIME_KEY, string.Format(CultureInfo.InvariantCulture, SIZE_FORMAT, timeTextSize, span.ToTimeFormat(convert)));

    public static string GetEarningInHour(float moneyRewardAmountInHour) => Get(EARNING_IN_HOUR_KEY, moneyRewardAmountInHour);
    public static string GetMaxAfkTimeText(int hours) => Get(MAX_AFK_TIME_KEY, hours);
    public static string GetFutureIdleRewardTimeText(int quickRewardSkipMinutes) => Get(GET_FUTURE_IDLE_REWARD_KEY, MinutesColour, quickRewardSkipMinutes);

    public static string GetCaptureFlagText() => Get(CAPTURE_FLAG_KEY);
    public static string GetKillEnemyBaseText() => Get(DESTROY_ENEMY_BASE_KEY);
    public static string GetLockWaveGateText(int wave) => Get(LOCK_WAVE_GATE_KEY, wave);

    private static string Get(string key, params ReadOnlySpan<object?> values) =>
        string.Format(PlexaController.Numbers, PlexaController.GetLocalizedString(key), values);
}

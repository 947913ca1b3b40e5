using System.Globalization;

namespace Game;

/// <summary>The game's door to its publisher, with the game's own rules about advertisements and reports.</summary>
public static class PlexaController
{
    private const string AreAdsAvailableKey = "is_ads_available", IsFromPlexaKey = "is_from_plexa", LastStartedLevelKey = "last_started_level";

    private static readonly NumberFormatInfo
        withDots = new() { NumberDecimalSeparator = ",", NumberGroupSeparator = "." },
        withSpaces = new() { NumberDecimalSeparator = ",", NumberGroupSeparator = "\u2009" };

    private static bool isAdsEnabledInDebug = true;

    static PlexaController() => App.AtReset(static () =>
    {
        SkipNextInter = false;
        isAdsEnabledInDebug = true;
        OnRewardClose = null;
    });

    /// <summary>A rewarded advertisement has closed: whether it was earned. Who comes while one is open hears of the next.</summary>
    public static event Action<bool>? OnRewardClose;

    /// <summary>The player was just asked for a rating: one interstitial is left out.</summary>
    public static bool SkipNextInter { get; set; }

    /// <summary>A developer's switch. It only hides the banner.</summary>
    public static bool IsAdsEnabledInDebug
    {
        get => isAdsEnabledInDebug;
        set
        {
            isAdsEnabledInDebug = value;
            if (!value)
                HideBanner();
        }
    }

    /// <summary>A developer's note, which nothing else reads.</summary>
    public static bool IsFromPlexa
    {
        get => App.Store.GetInt(IsFromPlexaKey, 1) == 1;
        set => App.Store.Set(IsFromPlexaKey, value ? 1 : 0);
    }

    public static bool IsNeedShowGdpr => Sdk.IsConsentNeeded;
    public static string PlexaVersion => Sdk.Version;

    private static ISdk Sdk => PlexaApp.Sdk;

    /// <summary>Interstitials and the banner wait until the player was asked for a rating once.</summary>
    private static bool AreAdsAvailable => App.Store.GetInt(AreAdsAvailableKey) == 1;

    public static void ShowInterstitial(string place)
    {
        if (SkipNextInter)
            SkipNextInter = false;
        else if (AreAdsAvailable)
            Sdk.ShowInterstitial(place);
    }

    /// <summary>No switch holds these back. The caller hears first, then all that listen already.</summary>
    public static void ShowRewarded(string place, Action<bool>? onCloseCallback) =>
        Sdk.ShowRewarded(place, onCloseCallback + OnRewardClose);

    public static bool IsRewardedAvailable(string place) => Sdk.IsRewardedAvailable(place);
    public static void TrackRewardedOffer(string place) => Sdk.Report(new("rewarded_offer", Text: place));

    public static void ShowBanner()
    {
        if (AreAdsAvailable)
            Sdk.ShowBanner();
    }

    public static void HideBanner() => Sdk.HideBanner();

    public static void TrackAppLoaded() => Sdk.Report(new("app_loaded"));
    public static void TrackTutorialStep(string tutorialName, string stepName) => Sdk.Report(new("tutorial_step", Text: tutorialName, More: stepName));

    /// <summary>A level that begins again after a loss is reported once, until it is won.</summary>
    public static void TrackLevelStarted(int levelNumber, bool canResend, string tag, int score, string extra)
    {
        var level = levelNumber.ToString(CultureInfo.InvariantCulture);
        if (canResend || App.Store.GetText(LastStartedLevelKey) != level)
            Sdk.Report(new("level_started", levelNumber, score, tag, extra));
        App.Store.Set(LastStartedLevelKey, level);
    }

    public static void TrackLevelCompleted(int levelNumber, string tag, int score, string extra)
    {
        Sdk.Report(new("level_completed", levelNumber, score, tag, extra));
        App.Store.Set(LastStartedLevelKey, "");
    }

    public static void TrackLevelFailed(int levelNumber, string tag, string extra) => Sdk.Report(new("level_failed", levelNumber, 0, tag, extra));

    public static void TrackChunkStarted(string name, int sequenceNumber) => Sdk.Report(new("chunk_started", sequenceNumber, Text: name));
    public static void TrackChunkCompleted(Dictionary<string, object> customData) => Sdk.Report(new("chunk_completed", More: QanJson.ToJson(customData)));
    public static void TrackChunkFailed(Dictionary<string, object> customData) => Sdk.Report(new("chunk_failed", More: QanJson.ToJson(customData)));

    public static void SoftInCome(int amount, int total, string place) => Sdk.Report(new("soft_income", amount, total, place));
    public static void SoftOutCome(int amount, int total, string place) => Sdk.Report(new("soft_outcome", amount, total, place));
    public static void HardInCome(int amount, int total, string place) => Sdk.Report(new("hard_income", amount, total, place));
    public static void HardOutCome(int amount, int total, string place) => Sdk.Report(new("hard_outcome", amount, total, place));

    public static void TrackItem(string item, int ownedItems, int usualSourceId, Dictionary<string, object> customData) =>
        Sdk.Report(new("item", ownedItems, usualSourceId, item, customData.Count == 0 ? "" : QanJson.ToJson(customData)));

    public static void TrackEvent(string eventName, int param1Int, int param2Int, string param1Str, string param2Str) =>
        Sdk.Report(new(eventName, param1Int, param2Int, param1Str, param2Str));

    public static void StartFpsTag(string tagName) => Sdk.Report(new("fps_started", Text: tagName));
    public static void EndFpsTag(string tagName) => Sdk.Report(new("fps_ended", Text: tagName));
    public static void StartTimeFpsTag(string tagName, int seconds) => Sdk.Report(new("fps_for_seconds", seconds, Text: tagName));

    /// <summary>Fills in values only when there are any: most callers take the pattern and do so themselves.</summary>
    public static string GetLocalizedString(string key, object? val1 = null, object? val2 = null, object? val3 = null, object? val4 = null, object? val5 = null)
    {
        var text = Sdk.GetText(key).Replace("\\n", "\n");
        return (val1 ?? val2 ?? val3 ?? val4 ?? val5) is null ? text : string.Format(Numbers, text, val1, val2, val3, val4, val5);
    }

    public static QanLanguage GetCurrentLanguage() => Sdk.Language;

    /// <summary>Writes fractions and thousands as the player's language does: 12,480.5, 12.480,5 or 12 480,5.</summary>
    public static IFormatProvider Numbers => GetCurrentLanguage() switch
    {
        QanLanguage.German or QanLanguage.Spanish or QanLanguage.Italian or QanLanguage.Portuguese => withDots,
        QanLanguage.French or QanLanguage.Russian or QanLanguage.Ukrainian => withSpaces,
        _ => NumberFormatInfo.InvariantInfo,
    };

    /// <summary>False when the publisher asked for none: then the game asks itself.</summary>
    public static bool ShowRateUsPopup()
    {
        App.Store.Set(AreAdsAvailableKey, 1);
        return Sdk.ShowRating();
    }

    public static void ShowCustomRateUs()
    {
        App.Store.Set(AreAdsAvailableKey, 1);
        Sdk.ShowOwnRating();
    }

    public static bool HasStorePage => Sdk.HasStorePage;
    public static void OpenStorePage() => Sdk.OpenStorePage();
    public static bool HasSupportPage => Sdk.HasSupportPage;
    public static void OpenSupportPage() => Sdk.OpenSupportPage();
    public static void RevokeGdprConsent() => Sdk.RevokeConsent();
    public static void RequestConfigMigration(string newConfigVersion) => Sdk.RequestConfigMigration(newConfigVersion);
}

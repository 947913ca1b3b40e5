namespace Game;

/// <summary>
/// The publisher's services as the game gives them itself: texts and configuration from its content, a card of its own for rewarded advertisements,
/// and reports that stay on this machine.
/// </summary>
public sealed class OwnSdk : ISdk
{
    private const int MostReports = 200;

    private readonly Queue<SdkReport> reports = new();
    private readonly HashSet<string> missingTexts = [];
    private bool isAdvertisementOpen;

    /// <summary>Without a window nobody can watch: this says how each advertisement ends.</summary>
    public Func<string, bool> Watches { get; set; } = static _ => true;

    /// <summary>The latest ones, oldest first.</summary>
    public IReadOnlyCollection<SdkReport> Reports => reports;

    public bool IsReady => true;
    public PlexaGameConfig Config { get; } = PlexaDefaultConfig.DefaultConfig.Copy();
    public string Version => "1.0.1";
    public bool IsConsentNeeded => false;

    public QanLanguage Language
    {
        get => QanApp.ApplicationLanguage;
        set => QanApp.ApplicationLanguage = value;
    }

    public bool IsRewardedAvailable(string place) => true;

    /// <summary>A second one while the first is open counts as left.</summary>
    public void ShowRewarded(string place, Action<bool>? onClosed)
    {
        Report(new SdkReport("rewarded_shown", Text: place));
        if (isAdvertisementOpen)
            onClosed?.Invoke(false);
        else if (App.IsDrawn && Assets.All<IAdvertisement>().FirstOrDefault() is { } advertisement)
            Open(advertisement, onClosed);
        else
            onClosed?.Invoke(Watches(place));
    }

    public void ShowInterstitial(string place) => Report(new SdkReport("interstitial_shown", Text: place));
    public void ShowBanner() => Report(new SdkReport("banner_shown"));
    public void HideBanner() => Report(new SdkReport("banner_hidden"));

    public void Report(in SdkReport report)
    {
        if (reports.Count == MostReports)
            reports.Dequeue();
        reports.Enqueue(report);
    }

    public string GetText(string key)
    {
        var texts = LocalizationConfig.Instance;
        var text = texts?.Find(key, Language) ?? texts?.Find(key, QanLanguage.English);
        if (text is null && missingTexts.Add(key))
            Log.Warn($"There is no text for {key}.");
        return text ?? key;
    }

    public bool ShowRating() => false;
    public void ShowOwnRating() => Report(new SdkReport("rating_shown"));
    public void OpenSupportPage() => Report(new SdkReport("support_page_opened"));
    public void RevokeConsent() => Report(new SdkReport("consent_revoked"));
    public void RequestConfigMigration(string newConfigVersion) => Report(new SdkReport("config_migration", Text: newConfigVersion));

    /// <summary>The game stands still behind the card. The answer comes when it may move again.</summary>
    private void Open(IAdvertisement advertisement, Action<bool>? onClosed)
    {
        isAdvertisementOpen = true;
        App.Hold(advertisement.Show(isEarned => App.Post(() =>
        {
            if (!isAdvertisementOpen)
                return;
            isAdvertisementOpen = false;
            onClosed?.Invoke(isEarned);
        })));
    }
}

namespace Game;

/// <summary>All that the game asks of its publisher. Another publisher needs one class that answers this.</summary>
public interface ISdk
{
    /// <summary>The splash screen waits for it.</summary>
    bool IsReady { get; }

    /// <summary>The live configuration. What is written into it holds from then on.</summary>
    PlexaGameConfig Config { get; }

    string Version { get; }
    QanLanguage Language { get; set; }

    /// <summary>The player must be asked what may be known of him.</summary>
    bool IsConsentNeeded { get; }

    bool IsRewardedAvailable(string place);

    /// <summary>Answers exactly once, between two frames or before it returns: whether the player watched to the end.</summary>
    void ShowRewarded(string place, Action<bool>? onClosed);
    void ShowInterstitial(string place);
    void ShowBanner();
    void HideBanner();

    void Report(in SdkReport report);

    /// <summary>The key itself when there is no text for it.</summary>
    string GetText(string key);

    /// <summary>False when no rating was asked for.</summary>
    bool ShowRating();
    void ShowOwnRating();

    /// <summary>Where the game can be rated. Without one nobody is asked.</summary>
    bool HasStorePage { get; }
    void OpenStorePage();

    /// <summary>Without one nobody offers to open it.</summary>
    bool HasSupportPage { get; }
    void OpenSupportPage();
    void RevokeConsent();
    void RequestConfigMigration(string newConfigVersion);
}

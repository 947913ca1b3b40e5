namespace Game;

public static class QanApp
{
    private const string LanguageKey = "qan_app_language";

    /// <summary>Before the first scene.</summary>
    public static void Begin(Func<ISdk> publisher)
    {
        QanConsole.Initialize();
        CustomPrefs.DeleteKey(CustomPrefs.IS_SAVINGS_ENABLED_KEY); // a switch-off lasts for one run
        PlexaApp.init(publisher());
        FontManager.Initialize();
        RankManager.AddRankPoints(0); // the balance may ask for fewer than it did
    }

    /// <summary>By the player, or by his device at the first start.</summary>
    public static bool IsLanguageChosen => CustomPrefs.HasKey(LanguageKey);

    public static QanLanguage ApplicationLanguage
    {
        get => (QanLanguage)CustomPrefs.GetInt(LanguageKey, (int)QanLanguage.English);
        set => CustomPrefs.SetInt(LanguageKey, (int)value);
    }

    public static void SetNewLanguage(QanLanguage language) => ApplicationLanguage = language;

    /// <summary>What was saved reaches the disk first.</summary>
    public static void RestartApplication() => Device.Restart();
}

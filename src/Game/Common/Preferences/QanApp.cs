namespace Game;

public static class QanApp
{
    private const string LanguageKey = "qan_app_language";

    /// <summary>By the player, or by his device at the first start.</summary>
    public static bool IsLanguageChosen => CustomPrefs.HasKey(LanguageKey);

    public static QanLanguage ApplicationLanguage
    {
        get => (QanLanguage)CustomPrefs.GetInt(LanguageKey, (int)QanLanguage.English);
        set => CustomPrefs.SetInt(LanguageKey, (int)value);
    }
}

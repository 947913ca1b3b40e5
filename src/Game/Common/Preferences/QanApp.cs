namespace Game;

public static class QanApp
{
    private const string LanguageKey = "qan_app_language";

    public static QanLanguage ApplicationLanguage
    {
        get => (QanLanguage)CustomPrefs.GetInt(LanguageKey, (int)QanLanguage.English);
        set => CustomPrefs.SetInt(LanguageKey, (int)value);
    }
}

namespace Game;

/// <summary>Lets letters that the main font lacks come from the font of the player's language first.</summary>
public sealed class FontManager : Singleton<FontManager>
{
    public const string ASSET_PRE_PATH = "Assets/Resources/", ASSET_EXTENSION = ".asset";

    /// <summary>The first of a language counts.</summary>
    public List<OverridenFontInfo> overridenFontsInfo = [];

    private Font? addedFont;

    /// <summary>Before the first scene. Waits for the publisher, who knows the language.</summary>
    public static void Initialize()
    {
        if (!PlexaApp.Sdk.IsReady)
            App.Post(Initialize);
        else if (SingletonDefaultObjects.GetObject<FontManager>(out _) is not null)
            TryCreateInstance();
    }

    public static void ChangeLanguage(QanLanguage language)
    {
        QanApp.ApplicationLanguage = language;
        PlexaApp.Sdk.Language = language;
        Instance.UpdateFontByLanguage();
    }

    /// <summary>Fonts of earlier languages stay, behind the new one.</summary>
    public void UpdateFontByLanguage()
    {
        var language = PlexaController.GetCurrentLanguage();
        View.ReadsFromRight = language is QanLanguage.Arabic or QanLanguage.Hebrew;
        if (overridenFontsInfo.Find(info => info.systemLanguage == language) is not { } wanted)
            return;
        var path = wanted.fontPath.Replace(ASSET_PRE_PATH, "").Replace(ASSET_EXTENSION, "");
        if (Assets.Find<Font>(path) is not { } font)
        {
            Log.Warn($"There is no font {path} for {language}.");
            return;
        }
        Fonts.Fallbacks.Remove(font); // whoever goes through all languages comes by again
        Fonts.Fallbacks.Insert(0, font);
        addedFont = font;
    }

    protected override void Wake() => UpdateFontByLanguage();

    protected override void Destroyed()
    {
        if (addedFont is not null)
            Fonts.Fallbacks.Remove(addedFont);
    }
}

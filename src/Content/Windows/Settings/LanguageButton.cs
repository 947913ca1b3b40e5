namespace Content;

/// <summary>Goes on to the next language that has all its texts. Everything that is open changes at once.</summary>
public sealed class LanguageButton : CustomButton
{
    protected override void Wake()
    {
        base.Wake();
        OnClick += static _ => ChooseNext();
    }

    private static void ChooseNext()
    {
        if (LocalizationConfig.Instance is not { } texts)
            return;
        var languages = texts.languagesList.FindAll(texts.IsComplete);
        FontManager.ChangeLanguage(languages[(languages.IndexOf(PlexaController.GetCurrentLanguage()) + 1) % languages.Count]);
        foreach (var words in Scenes.FindAll<ITranslated>())
            words.Translate();
    }
}

namespace Content;

/// <summary>The language by its own name, with an arrow to either side. Everything that is open changes at once.</summary>
public sealed class LanguageChanger : Piece
{
    public LanguageChanger()
    {
        Rect = new Rect(450, 88);
        Children.Add(
            Arrow(Icons.Back, Spot.Left, -1),
            new Label("English", Lettering.Strong.At(42)) { Rect = new Rect(Length.Full - Space.Touch * 2 - 16, Length.Full) },
            Arrow(Icons.Arrow, Spot.Right, 1));
    }

    private static IconButton Arrow(IPicture icon, Vector2 at, int step) => new(icon, size: Space.Touch)
    {
        Rect = new Rect(Space.Touch, Space.Touch) { At = at }, Action = () => Choose(step),
    };

    /// <summary>Of those that have all their texts; after the last comes the first.</summary>
    private static void Choose(int step)
    {
        if (LocalizationConfig.Instance is not { } texts)
            return;
        var languages = texts.languagesList.FindAll(texts.IsComplete);
        FontManager.ChangeLanguage(languages[(languages.IndexOf(PlexaController.GetCurrentLanguage()) + step + languages.Count) % languages.Count]);
        foreach (var words in Scenes.FindAll<ITranslated>())
            words.Translate();
    }
}

namespace Content;

/// <summary>All languages of the game, each by its own name, so that nobody gets lost among letters that he cannot read.</summary>
public sealed class LanguagesPopUp : Piece
{
    private const int Columns = 2;
    private const float KeyWidth = 410, KeyHeight = 112, Gap = 18, AroundKeys = 190;

    public static readonly Template<LanguagesPopUp> Template =
        WindowTemplate.Of<LanguagesPopUp>("LanguagesPopUp", static () => new LanguagesPopUp().Build());

    private readonly WindowFrame frame = new("Language", 0);
    private readonly Grid keys = new(Columns) { Gap = Gap, CellWidth = KeyWidth, CellHeight = KeyHeight, CentresRest = true, Rect = new Rect() };
    private IReadOnlyList<BaseAnimation> showHideAnimations = [];

    public void Show()
    {
        var current = PlexaController.GetCurrentLanguage();
        foreach (var language in LocalizationConfig.Instance is { } texts ? texts.languagesList.FindAll(texts.IsComplete) : [])
        {
            keys.Children.Add(new TextButton(NameOf(language), language == current ? Panels.Green : Panels.Blue, size: 42) { Action = () => Choose(language) });
        }
        frame.Rect.Height = AroundKeys + (keys.Children.Count + Columns - 1) / Columns * (KeyHeight + Gap);
        showHideAnimations.Show();
    }

    private static string NameOf(QanLanguage language) => LocalizationConfig.Instance!.Find("settings_english", language)!;

    /// <summary>Everything that is open changes at once.</summary>
    private void Choose(QanLanguage language)
    {
        FontManager.ChangeLanguage(language);
        foreach (var words in Scenes.FindAll<ITranslated>())
            words.Translate();
        Hide();
    }

    private void Hide() => showHideAnimations.Hide(callback: Node.Destroy);

    private PopUp Build()
    {
        frame.Ribbon.Title.Components.Add(new LocalizationItemRichText { key = "settings_language" });
        frame.Children.Add(keys);
        frame.CloseAction = Hide;
        var popUp = new PopUp(frame) { Components = { this }, Outside = { Action = Hide } };
        showHideAnimations = popUp.Animations;
        return popUp;
    }
}

namespace Content;

/// <summary>The level of a card, or that it is the last one.</summary>
public sealed class UiCardLevelText : Component, ITranslated
{
    private const string MAX_LEVEL_KEY = "gamemenuwindow_maxlevel";

    /// <summary>Runs over the text at the last level.</summary>
    public BaseLoopAnimation? flareMaxLevelTextAnimation;

    /// <summary>The one on its node, unless set.</summary>
    public Label? levelText;
    public Colour maxLevelTextColor = 0xFFC933;

    /// <summary>Null for the last one.</summary>
    private int? level = 1;

    private Label LevelText => levelText ??= Node.Need<Label>();

    public void Translate() =>
        LevelText.Text = level is { } number ? LocalizedTexts.GetCardLevelText(number) : PlexaController.GetLocalizedString(MAX_LEVEL_KEY);

    public void SetLevel(int levelNumber)
    {
        level = levelNumber;
        Translate();
        LevelText.Colour = Colour.White;
        flareMaxLevelTextAnimation?.StopAnimation();
        flareMaxLevelTextAnimation?.IsOn = false;
    }

    public void SetMaxLevel()
    {
        level = null;
        Translate();
        LevelText.Colour = maxLevelTextColor;
        flareMaxLevelTextAnimation?.IsOn = true;
        flareMaxLevelTextAnimation?.StartAnimation();
    }
}

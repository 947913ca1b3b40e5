namespace Game;

/// <summary>The level of a card, or that it is the last one.</summary>
public sealed class UiCardLevelText : Component
{
    private const string MAX_LEVEL_KEY = "gamemenuwindow_maxlevel";

    /// <summary>Runs over the text at the last level.</summary>
    public BaseLoopAnimation? flareMaxLevelTextAnimation;

    /// <summary>The one on its node, unless set.</summary>
    public Label? levelText;
    public Colour maxLevelTextColor = 0xFFC933;

    private Label LevelText => levelText ??= Node.Need<Label>();

    public void SetLevel(int levelNumber)
    {
        LevelText.Text = LocalizedTexts.GetLevelText(levelNumber);
        LevelText.Colour = Colour.White;
        flareMaxLevelTextAnimation?.StopAnimation();
        flareMaxLevelTextAnimation?.IsOn = false;
    }

    public void SetMaxLevel()
    {
        LevelText.Text = PlexaController.GetLocalizedString(MAX_LEVEL_KEY);
        LevelText.Colour = maxLevelTextColor;
        flareMaxLevelTextAnimation?.IsOn = true;
        flareMaxLevelTextAnimation?.StartAnimation();
    }
}

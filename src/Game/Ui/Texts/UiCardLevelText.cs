namespace Game;

/// <summary>The level of a card, or that it is the last one.</summary>
public sealed class UiCardLevelText : Component
{
    public Label? levelText;
    public Colour maxLevelTextColor = 0xFFC933;

    public void SetLevel(int levelNumber) { }

    public void SetMaxLevel() { }
}

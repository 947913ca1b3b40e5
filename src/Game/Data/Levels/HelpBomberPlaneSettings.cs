namespace Game;

public sealed class HelpBomberPlaneSettings
{
    public bool shouldShowHelpButton;
    public int minLevelToEnable;
    public int enemiesCountForShow;
    public int enemiesCountForHide;
    public int bombsCount;
    public int bombDamage;
    public float distanceBetweenBombs;

    /// <summary>Seconds.</summary>
    public float delayBetweenBombs;

    /// <summary>Sideways.</summary>
    public MinMaxValue xBombRandomOffset = new();
}

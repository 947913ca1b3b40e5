namespace Game;

public sealed class ModeSavedInfos
{
    /// <summary>The menu has introduced the modes.</summary>
    public bool isModesOpened;

    /// <summary>The mode that the game scene loads.</summary>
    public ModeType modeType = ModeType.TowerDefenceMode;
}

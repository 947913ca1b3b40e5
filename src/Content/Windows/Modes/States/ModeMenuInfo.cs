namespace Content;

public abstract class ModeMenuInfo
{
    /// <summary>How the menu's view widens on the way into the mode.</summary>
    public LevelZoomInfo zoomInfo = new();
}

public sealed class TowerDefenceModeMenuInfo : ModeMenuInfo;

public sealed class FarmModeMenuInfo : ModeMenuInfo;

public sealed class ComingSoonMenuInfo : ModeMenuInfo;

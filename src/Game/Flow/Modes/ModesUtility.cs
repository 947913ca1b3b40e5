namespace Game;

public static class ModesUtility
{
    public static ModeType CurrentMode => SaveManager.ModeSavedInfos.modeType;
}

namespace Game;

public enum OpenPackageWindowState
{
    None = 0,
    TapToStart = 1,
    Opening = 2,
    ShowResult = 3,
    WaitingForPackageOpening = 4,
}

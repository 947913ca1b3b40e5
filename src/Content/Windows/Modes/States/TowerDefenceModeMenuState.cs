namespace Content;

/// <summary>The campaign, which the Play button starts.</summary>
public sealed class TowerDefenceModeMenuState(TowerDefenceModeMenuInfo menuInfo, ModeSharedInfo sharedInfo) : ModeMenuState(menuInfo, sharedInfo)
{
    private readonly GameMenuController? gameMenuController = sharedInfo.mainMenuManager.GetMenuPartController<GameMenuController>();

    public override ModeType ModeType => ModeType.TowerDefenceMode;
    public override string InterstitialPlacement => PlexaApp.InterstitialLoadGameScene;

    public override void Initialize()
    {
        base.Initialize();
        gameMenuController?.OnPlayClicked += LoadScene;
    }

    public override void Dispose()
    {
        base.Dispose();
        gameMenuController?.OnPlayClicked -= LoadScene;
    }
}

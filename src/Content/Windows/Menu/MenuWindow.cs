namespace Content;

/// <summary>A window of the menu that makes room while the player looks through the levels.</summary>
public abstract class MenuWindow : BaseWindow
{
    protected override void Wake()
    {
        base.Wake();
        LevelPreviewScrollModeService.OnScrollModeStart += LevelPreviewScrollModeService_OnScrollModeStart;
        LevelPreviewScrollModeService.OnScrollModeEnd += LevelPreviewScrollModeService_OnScrollModeEnd;
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        LevelPreviewScrollModeService.OnScrollModeStart -= LevelPreviewScrollModeService_OnScrollModeStart;
        LevelPreviewScrollModeService.OnScrollModeEnd -= LevelPreviewScrollModeService_OnScrollModeEnd;
    }

    private void LevelPreviewScrollModeService_OnScrollModeStart() => Hide(isNeedDestroy: false);

    private void LevelPreviewScrollModeService_OnScrollModeEnd() => Show(new BaseWindowInfo());
}

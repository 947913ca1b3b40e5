namespace Game;

public sealed class LevelsPreviewWindowInfo : BaseWindowInfo
{
    public LevelPreviewScrollModeService? previewScrollModeService;
}

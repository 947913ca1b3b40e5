namespace Content;

public sealed class LevelsPreviewWindowInfo : BaseWindowInfo
{
    public LevelPreviewScrollModeService? previewScrollModeService;
}

namespace Content;

/// <summary>
/// Covers every change of scene with the campaign's map. It moves by itself, without tweens, as those end with a scene.
/// </summary>
public sealed class MapTransitionWindow : SceneCover, IFrameStep
{
    private const float Seconds = 0.45f;

    private bool isClosing, isOpening;

    /// <summary>The way leads from the menu's map into a level.</summary>
    public bool IsFromMap => Info.fromMapToMainScene;

    private MapTransitionInfo Info => currentWindowInfo as MapTransitionInfo ?? new MapTransitionInfo();

    public override void Show(BaseWindowInfo screenInfo)
    {
        currentWindowInfo = screenInfo;
        Node.IsOn = isClosing = true;
        isOpening = false;
    }

    public override void Uncover()
    {
        Hide(isNeedDestroy: false);
        isOpening = true;
    }

    void IFrameStep.FrameStep()
    {
        var step = Clock.RealFrameSeconds / Seconds;
        if (isClosing)
        {
            Cover = MathF.Min(1, Cover + step);
            if (Cover == 1)
                LoadLevel();
        }
        else if (isOpening)
        {
            Cover = MathF.Max(0, Cover - step);
            Node.IsOn = isOpening = Cover > 0;
        }
    }

    private void LoadLevel()
    {
        isClosing = false;
        if (!Info.isFake)
        {
            base.Show(currentWindowInfo);
            return;
        }
        currentWindowInfo.onShowed?.Invoke();
        isOpening = true;
    }
}

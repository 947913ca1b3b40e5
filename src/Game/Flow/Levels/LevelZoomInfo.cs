namespace Game;

/// <summary>How the view widens before the map covers it, and closes in again in the level. Angles are degrees added to the lens.</summary>
public sealed class LevelZoomInfo
{
    /// <summary>Real seconds until the next scene is asked for.</summary>
    public float delayToStartMapTransition = 0.5f;
    public float zoomOutFovOffset = 14;
    public TweenAnimationInfo zoomOutOnMapTransition = new(duration: 0.8f, delay: 0) { ease = Ease.InQuad, isNeedIgnoreTimeScale = true };
    public float zoomInFovOffset = 14;
    public TweenAnimationInfo zoomInOnMapTransition = new(duration: 1, delay: 0) { ease = Ease.OutCubic, isNeedIgnoreTimeScale = true };
}

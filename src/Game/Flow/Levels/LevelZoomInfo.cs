namespace Game;

/// <summary>How the view widens before the map covers it, and closes in again in the level. Offsets are degrees added to the lens.</summary>
public sealed class LevelZoomInfo
{
    /// <summary>Real seconds until the next scene is asked for.</summary>
    public float delayToStartMapTransition = 0.5f;
    public float zoomOutFovOffset = 14;
    public TweenAnimationInfo zoomOutOnMapTransition = new(duration: 0.8f, delay: 0) { ease = Ease.InQuad, isNeedIgnoreTimeScale = true };
    public float zoomInFovOffset = 14;
    public TweenAnimationInfo zoomInOnMapTransition = new(duration: 1, delay: 0.2f) { ease = Ease.InOutSine, isNeedIgnoreTimeScale = true };

    /// <summary>Widens the present view, and calls back when the map may cover it: at once when there is no view.</summary>
    /// <param name="owner">the id of both tweens</param>
    public void ZoomOut(object owner, Action callback)
    {
        if (!CameraController.IsInstanceExist || CameraController.Instance.CurrentVirtualCamera is not { } camera)
        {
            callback();
            return;
        }
        Zoom(camera, camera.Lens, camera.Lens + zoomOutFovOffset, zoomOutOnMapTransition, owner);
        Tweens.Delay(delayToStartMapTransition, callback).SetClock(TweenClock.Real).SetId(owner);
    }

    /// <summary>From a wide view to the authored one.</summary>
    public void ZoomIn(VirtualCamera camera, object owner) => Zoom(camera, camera.Lens + zoomInFovOffset, camera.Lens, zoomInOnMapTransition, owner);

    private static void Zoom(VirtualCamera camera, float from, float to, TweenAnimationInfo info, object owner)
    {
        camera.Lens = from;
        info.Setup(Tweens.Value(camera, from, to, info.Duration, static (camera, lens) => camera.Lens = lens), owner);
    }
}

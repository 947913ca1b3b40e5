namespace Game;

/// <summary>Trembling, and the closing in at the beginning of a level.</summary>
public sealed partial class CameraController
{
    private Tween endOfShake;

    /// <summary>The view that a shake moves; null while the player sees none.</summary>
    public VirtualCamera? CurrentShakeComponent => CurrentVirtualCamera is null ? null : currentActiveVirtualCamera;

    /// <summary>A new shake takes the place of a running one.</summary>
    /// <param name="shakeTime">in real seconds</param>
    /// <param name="shakeAmplitude">see <see cref="VirtualCamera.Shake"/></param>
    public void ShakeCurrentCamera(float shakeTime, float shakeAmplitude)
    {
        endOfShake.Kill();
        if (CurrentShakeComponent is not { } shaken)
            return;
        shaken.Shake = shakeAmplitude;
        endOfShake = Tweens.Delay(shakeTime, shaken, static shaken => shaken.Shake = 0).SetClock(TweenClock.Unpaused);
    }

    public void DisableCurrentShake()
    {
        endOfShake.Kill();
        CurrentShakeComponent?.Shake = 0;
    }

    public void ResetCamera() => DisableCurrentShake();

    /// <summary>Once, when the level was entered from the menu: the view begins wide.</summary>
    private void TryStartZoomIn()
    {
        if (!SceneLoader.IsComeFromMap || !mainVirtualCamera.Exists())
            return;
        SceneLoader.IsComeFromMap = false;
        LevelManager.Instance.DefaultLevelZoomInfo.ZoomIn(mainVirtualCamera, this);
    }
}

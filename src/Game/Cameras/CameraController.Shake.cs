namespace Game;

/// <summary>Trembling, and the closing in at the beginning of a level.</summary>
public sealed partial class CameraController
{
    private const string SHAKE_ID = "shake";

    /// <summary>The view that a shake moves; null while the player sees none.</summary>
    public VirtualCamera? CurrentShakeComponent => CurrentVirtualCamera is null ? null : currentActiveVirtualCamera;

    /// <summary>A new shake takes the place of a running one.</summary>
    /// <param name="shakeTime">in real seconds</param>
    /// <param name="shakeAmplitude">see <see cref="VirtualCamera.Shake"/></param>
    public void ShakeCurrentCamera(float shakeTime, float shakeAmplitude)
    {
        Tweens.Kill(SHAKE_ID);
        if (CurrentShakeComponent is not { } shaken)
            return;
        shaken.Shake = shakeAmplitude;
        Tweens.Delay(shakeTime, shaken, static shaken => shaken.Shake = 0).SetClock(TweenClock.Unpaused).SetId(SHAKE_ID);
    }

    public void DisableCurrentShake()
    {
        Tweens.Kill(SHAKE_ID);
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

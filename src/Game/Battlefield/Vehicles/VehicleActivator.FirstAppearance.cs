namespace Game;

/// <summary>The first vehicle of each kind is worth a closer look. Everything else waits.</summary>
public partial class VehicleActivator
{
    private const int CloseUpPriority = 10000;

    /// <summary>Seconds.</summary>
    public float firstAppearanceShowDuration = 5, firstAppearanceDelayToShow = 0.1f;
    public VirtualCamera? showFirstAppearanceCamera;

    private void ShowFirstAppearance(string fpsTag)
    {
        Tweens.Delay(firstAppearanceDelayToShow, () => LookCloser(() => PlexaController.EndFpsTag(fpsTag))).SetClock(TweenClock.Real).LinkTo(Node);
        SaveManager.UnlockedVehicleUnits = [.. SaveManager.UnlockedVehicleUnits, vehicleType];
        CustomPrefs.Save();
    }

    private void LookCloser(Action callback)
    {
        if (showFirstAppearanceCamera is not { } camera || LevelManager.IsLevelDecided)
        {
            callback();
            return;
        }
        camera.Priority = CloseUpPriority;
        camera.Node.IsOn = true;
        Joystick.Instance.OnPointerUp();
        TouchManager.DisableInput(this);
        TimeManager.Instance.StopGame();
        var ignoredTimeScale = CameraController.Instance.IsNeedIgnoreTimeScale;
        CameraController.Instance.SetIgnoreTimeScale(true);
        Tweens.Delay(firstAppearanceShowDuration, () =>
        {
            camera.Node.IsOn = false;
            CameraController.Instance.SetIgnoreTimeScale(ignoredTimeScale);
            TouchManager.EnableInput(this);
            TimeManager.Instance.ResumeGame();
            callback();
        }).SetClock(TweenClock.Real).LinkTo(Node);
    }
}

namespace Game;

/// <summary>Who waits for one view to become another.</summary>
public sealed partial class CameraController
{
    private readonly List<Action?> cameraChangedCallbacks = [], cameraBlendingCallbacks = [];

    /// <summary>The scene's first view counts as a change.</summary>
    private bool isCameraInBlending = true;

    /// <summary>Runs once, when the present or next change of views is complete.</summary>
    public static void AddCameraChangedCallback(Action? callback) => Instance.cameraChangedCallbacks.Add(callback);

    /// <summary>Runs each frame while that change lasts.</summary>
    public static void AddCameraBlendingCallback(Action? callback) => Instance.cameraBlendingCallbacks.Add(callback);

    /// <summary>Another view has taken over.</summary>
    public void OnCameraChanged() => isCameraInBlending = true;

    void ILateStep.LateStep()
    {
        if (isCameraInBlending)
            StepBlending();
        if (worldUiCamera.Exists() && mainCamera.Exists())
            worldUiCamera.Lens = mainCamera.Lens;
    }

    protected override void Wake() => brain?.Changed += Brain_OnChanged;

    protected override void Destroyed()
    {
        brain?.Changed -= Brain_OnChanged;
        Tweens.Kill(this);
        endOfShake.Kill();
    }

    private void Brain_OnChanged(VirtualCamera active) => OnCameraChanged();

    private void StepBlending()
    {
        for (var i = 0; i < cameraBlendingCallbacks.Count; i++)
            cameraBlendingCallbacks[i]?.Invoke();
        if (brain is { IsBlending: true })
            return;
        isCameraInBlending = false;
        cameraBlendingCallbacks.Clear();
        if (cameraChangedCallbacks.Count == 0)
            return;
        var callbacks = cameraChangedCallbacks.ToArray(); // who is added meanwhile waits for the next change
        cameraChangedCallbacks.Clear();
        foreach (var callback in callbacks)
            callback?.Invoke();
    }
}

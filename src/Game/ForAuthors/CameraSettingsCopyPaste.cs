namespace Game;

/// <summary>Keeps one camera's angle of view equal to another's.</summary>
public sealed class CameraSettingsCopyPaste : Component, IFrameStep
{
    public required Camera initCamera, targetCamera;

    void IFrameStep.FrameStep() => targetCamera.Lens = initCamera.Lens;
}

namespace Game;

/// <summary>
/// Decides which view the player has: a main one that follows the squad, one for bosses and for the fall of the base, and whatever others ask for.
/// Views are <see cref="VirtualCamera"/>s; whoever owns one switches the component on and off, and leaves its node on.
/// </summary>
public sealed partial class CameraController : Singleton<CameraController>, ILateStep
{
    public Camera? mainCamera;

    /// <summary>For what hangs over the battlefield. Keeps the main camera's angle of view.</summary>
    public Camera? worldUiCamera;
    public CameraBrain? brain;
    public CameraRenderDepthController? cameraRenderDepthController;
    public List<EffectGenerationInfo> confettiEffects = [];

    /// <summary>For fights with bosses, and for the fall of the base.</summary>
    public VirtualCamera? bossVirtualCamera;

    private VirtualCamera? mainVirtualCamera, currentActiveVirtualCamera;
    private Node? target;

    public Camera? MainCamera => mainCamera;
    public Camera? WorldUiCamera => worldUiCamera;
    public CameraBrain? CameraBrain => brain;

    /// <summary>Off, the view stays as it is: after a loss.</summary>
    public bool CanChangeCamera { get; set; } = true;

    /// <summary>The one that the player sees, or is about to see.</summary>
    public VirtualCamera? CurrentVirtualCamera => brain?.Active;

    /// <summary>The one that was last made active here. The one before it goes off, and its shake ends.</summary>
    public VirtualCamera? CurrentActiveVirtualCamera
    {
        get => currentActiveVirtualCamera;
        set
        {
            if (!CanChangeCamera || value == currentActiveVirtualCamera)
                return;
            if (currentActiveVirtualCamera.Exists())
            {
                currentActiveVirtualCamera.IsOn = false;
                DisableCurrentShake();
            }
            currentActiveVirtualCamera = value;
            value?.IsOn = true;
        }
    }

    /// <summary>Blends and follows also while the game stands still.</summary>
    public bool IsNeedIgnoreTimeScale => brain is { IgnoresTimeScale: true };

    public void SetIgnoreTimeScale(bool value) => brain?.IgnoresTimeScale = value;

    /// <summary>Replaces one view by another, which becomes the active one if the old one was. Returns the one that holds now.</summary>
    public VirtualCamera? ChangeVirtualCamera(VirtualCamera? virtualCamera, VirtualCamera? newVirtualCamera, bool isNeedChangeTarget = true)
    {
        if (virtualCamera == newVirtualCamera || !CanChangeCamera)
            return virtualCamera;
        if (virtualCamera.Exists())
            virtualCamera.IsOn = false;
        if (isNeedChangeTarget)
            SetCurrentFollowTarget(newVirtualCamera);
        if (virtualCamera == currentActiveVirtualCamera)
            CurrentActiveVirtualCamera = newVirtualCamera;
        return newVirtualCamera;
    }

    public void SetMainVirtualCamera(VirtualCamera? virtualCamera)
    {
        mainVirtualCamera = ChangeVirtualCamera(mainVirtualCamera, virtualCamera);
        TryStartZoomIn();
    }

    public void SetBossVirtualCamera(VirtualCamera? virtualCamera, bool isNeedChangeTarget = true) =>
        bossVirtualCamera = ChangeVirtualCamera(bossVirtualCamera, virtualCamera, isNeedChangeTarget);

    public void SetBossFightEnabled(bool isOn)
    {
        bossVirtualCamera?.IsOn = isOn;
        mainVirtualCamera?.IsOn = !isOn;
        CurrentActiveVirtualCamera = isOn ? bossVirtualCamera : mainVirtualCamera;
    }

    public void EnableCurrentVirtualCamera() => currentActiveVirtualCamera?.IsOn = true;

    public void DisableCurrentVirtualCamera() => currentActiveVirtualCamera?.IsOn = false;

    /// <summary>Whom the main view and the view of bosses follow.</summary>
    public void SetFollower(Node? target)
    {
        this.target = target;
        SetCurrentFollowTarget(mainVirtualCamera);
        SetCurrentFollowTarget(bossVirtualCamera);
    }

    public void SetCurrentFollowTarget(VirtualCamera? virtualCamera)
    {
        virtualCamera?.Follow = target;
        virtualCamera?.LookAt = target;
    }

    public void PlayConfetti()
    {
        foreach (var effect in confettiEffects)
            effect.CreateAndPlayEffect();
    }

    /// <summary>Leaves the battlefield alone in the picture.</summary>
    public void HideSigns() => mainCamera?.Sees &= ~Layers.Mask(Layer.Sign);

    public void ShowSigns() => mainCamera?.Sees |= Layers.Mask(Layer.Sign);

    public void EnableCameraRenderDepth(bool isEnable) => cameraRenderDepthController?.SetCameraDepth(isEnable);

    /// <summary>In front of the main camera and in its picture, which a positive offset widens by shares of itself.</summary>
    public bool IsInCameraBounds(Vector3 worldsPosition, Vector2? offset = null)
    {
        if (!mainCamera.Exists())
            return false;
        var seen = mainCamera.ToView(worldsPosition);
        var more = offset ?? Vector2.Zero;
        return seen.Z > 0 && seen.X > -more.X && seen.X < 1 + more.X && seen.Y > -more.Y && seen.Y < 1 + more.Y;
    }

    /// <summary>In pixels of the view.</summary>
    public Vector2 WorldToScreenPoint(Vector3 worldsPosition)
    {
        var seen = mainCamera?.ToView(worldsPosition) ?? Vector3.Zero;
        return new Vector2(seen.X, seen.Y) * View.Size;
    }
}

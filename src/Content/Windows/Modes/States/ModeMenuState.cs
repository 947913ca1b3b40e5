namespace Content;

/// <summary>Starts its mode: remembers it, widens the view, and has the game scene loaded behind the map.</summary>
public abstract class ModeMenuState<TInfo>(TInfo menuInfo, ModeSharedInfo sharedInfo) : IInitializable where TInfo : ModeMenuInfo
{
    protected readonly TInfo menuInfo = menuInfo;
    protected readonly ModeSharedInfo sharedInfo = sharedInfo;
    protected ModeSavedInfo savedInfo = new();
    protected BaseModeRemoteInfo remoteInfo = new();

    public abstract ModeType ModeType { get; }

    /// <summary>Shown while the map covers the screen.</summary>
    public abstract string InterstitialPlacement { get; }

    public virtual void Initialize()
    {
        savedInfo = SaveManager.GetModeSavedInfo(ModeType);
        remoteInfo = ModesUtility.GetModeRemoteInfo<BaseModeRemoteInfo>(ModeType) ?? new BaseModeRemoteInfo();
    }

    public void Dispose()
    {
        Tweens.Kill(this);
        ReleaseUnmanagedResources();
    }

    public virtual void LoadScene()
    {
        if (sharedInfo.IsModeStarting)
            return;
        sharedInfo.IsModeStarting = true;
        var modes = SaveManager.ModeSavedInfos;
        modes.modeType = ModeType;
        SaveManager.ModeSavedInfos = modes;
        SaveInfo();
        LoadMapAnimation(() => SceneLoader.Instance.LoadMainScene(() => PlexaController.ShowInterstitial(InterstitialPlacement)));
    }

    protected virtual void ReleaseUnmanagedResources() { }

    protected virtual void LoadMapAnimation(Action callback) => menuInfo.zoomInfo.ZoomOut(this, callback);

    protected virtual void SaveInfo() => SaveManager.SetModeSavedInfo(ModeType, savedInfo);
}

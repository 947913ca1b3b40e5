namespace Content;

/// <summary>Starts its mode: remembers it, widens the view, and has the game scene loaded behind the map.</summary>
public abstract class ModeMenuState(ModeMenuInfo menuInfo, ModeSharedInfo sharedInfo) : IDisposable
{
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

    /// <summary>Kinds that listen to others stop here.</summary>
    public virtual void Dispose()
    {
        Tweens.Kill(this);
        GC.SuppressFinalize(this);
    }

    /// <summary>For those that have a card in the window of modes.</summary>
    public virtual void Display(ModesWindow modesWindow) { }

    public virtual void LoadScene()
    {
        if (sharedInfo.IsModeStarting)
            return;
        sharedInfo.IsModeStarting = true;
        var modes = SaveManager.ModeSavedInfos;
        modes.modeType = ModeType;
        SaveManager.ModeSavedInfos = modes;
        SaveInfo();
        menuInfo.zoomInfo.ZoomOut(this, () => SceneLoader.Instance.LoadMainScene(() => PlexaController.ShowInterstitial(InterstitialPlacement)));
    }

    protected void SaveInfo() => SaveManager.SetModeSavedInfo(ModeType, savedInfo);
}

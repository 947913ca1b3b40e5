namespace Game;

/// <summary>
/// Gates that part a level. A cleared wave lets the squad take the flags of its gates, and when it has them all, the next wave may come.
/// </summary>
public sealed class WaveGatesController : Component
{
    private const string MARKER_USER_KEY = "WaveGatesController";
    private const int MARKER_USER_PRIORITY = 100;

    /// <summary>By the number of cleared waves that they need.</summary>
    public Dictionary<int, WaveGateList> waveGateList = [];

    private int lastGateWave;

    static WaveGatesController() => App.AtReset(static () => (OnFlagCaptureEnabled, OnGateOpened) = (null, null));

    /// <summary>There are flags to take.</summary>
    public static event Action? OnFlagCaptureEnabled;

    /// <summary>After each cleared wave, when its gates are open or it has none: whether they were the last ones.</summary>
    public static event Action<bool>? OnGateOpened;

    /// <summary>Gates of waves below this number stand open.</summary>
    public void Initialize(int waveNumber)
    {
        foreach (var (wave, gates) in waveGateList)
        {
            foreach (var gate in gates.waveGates)
            {
                gate.Initialize(wave);
                if (wave < waveNumber)
                    gate.OpenGate();
            }
        }
        MarkersManager.Instance.RegisterMarkersUser(MARKER_USER_KEY, MARKER_USER_PRIORITY);
    }

    protected override void Start()
    {
        lastGateWave = waveGateList.Keys.Max();
        WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;
        WaveController.OnAllWavesCompleted += WaveController_OnAllWavesCompleted;
    }

    protected override void Destroyed()
    {
        WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;
        WaveController.OnAllWavesCompleted -= WaveController_OnAllWavesCompleted;
        if (MarkersManager.IsInstanceExist)
            MarkersManager.Instance.UnregisterMarkersUser(MARKER_USER_KEY);
    }

    private void WaveController_OnWaveCompleted(int wave)
    {
        if (!waveGateList.TryGetValue(wave, out var gates) || gates.waveGates.TrueForAll(static gate => gate.IsOpened))
        {
            OnGateOpened?.Invoke(wave == lastGateWave);
            return;
        }
        var closed = gates.waveGates.Count;
        OnFlagCaptureEnabled?.Invoke();
        foreach (var gate in gates.waveGates)
        {
            ShowArrows(gate, true);
            gate.EnableFlagCapturing(() =>
            {
                ShowArrows(gate, false);
                if (--closed == 0)
                    OnGateOpened?.Invoke(wave == lastGateWave);
            });
        }
    }

    private void WaveController_OnAllWavesCompleted() =>
        WaveController_OnWaveCompleted(LevelManager.Instance.CurrentLevel!.WaveController.NextWaveIndex);

    private static void ShowArrows(WaveGate gate, bool areShown) =>
        MarkersManager.Instance.TrySetArrowState(MARKER_USER_KEY, gate.TutorialPoint, areShown, areShown);
}

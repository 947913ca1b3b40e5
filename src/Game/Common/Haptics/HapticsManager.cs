namespace Game;

/// <summary>The one door to the device's vibration. What comes too soon after the last one is dropped.</summary>
public sealed class HapticsManager : Singleton<HapticsManager>, IFrameStep
{
    /// <summary>Real seconds: in the settings the game stands still.</summary>
    public float minDelayBetweenHaptic = 0.2f;

    /// <summary>Frames that add up to the delay must not fall short of it by a hair.</summary>
    private const float Tolerance = 0.001f;

    private static float currentDelay;
    private static bool isHapticEnabledCached;

    static HapticsManager() => App.AtReset(static () => isHapticEnabledCached = false);

    /// <summary>The player's choice. False until a manager has woken.</summary>
    public static bool IsHapticEnable
    {
        get => isHapticEnabledCached;
        set
        {
            Device.Rumble(0, 0);
            CommonPrefs.IsHapticEnabled = isHapticEnabledCached = value;
        }
    }

    public static void Haptic(HapticType type)
    {
        if (!isHapticEnabledCached || currentDelay < Instance.minDelayBetweenHaptic - Tolerance)
            return;
        var (strength, seconds) = PresetOf(type);
        Device.Rumble(strength, seconds);
        currentDelay = 0;
    }

    /// <summary>Now and after each delay, until it is stopped by its id.</summary>
    public static void HapticLoop(HapticType type, float delay, object id)
    {
        Haptic(type);
        Tweens.Delay(delay, type, Haptic).SetLoops(Tweens.Endless).SetId(id);
    }

    public static void StopHapticLoop(object id) => Tweens.Kill(id);

    protected override void Wake() => (isHapticEnabledCached, currentDelay) = (CommonPrefs.IsHapticEnabled, minDelayBetweenHaptic);

    void IFrameStep.FrameStep() => currentDelay += Clock.RealFrameSeconds;

    private static (float Strength, float Seconds) PresetOf(HapticType type) => type switch
    {
        HapticType.Selection => (0.2f, 0.025f),
        HapticType.Success => (0.5f, 0.06f),
        HapticType.Warning => (0.6f, 0.07f),
        HapticType.Failure => (0.8f, 0.08f),
        HapticType.SoftImpact => (0.25f, 0.05f),
        HapticType.LightImpact => (0.35f, 0.03f),
        HapticType.MediumImpact => (0.6f, 0.04f),
        HapticType.RigidImpact => (0.9f, 0.03f),
        _ => (1, 0.06f),
    };
}

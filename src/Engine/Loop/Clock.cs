namespace Engine;

/// <summary>
/// The game's two clocks: game time, which <see cref="TimeScale"/> bends, and real time. Nobody else reads the system's clock.
/// </summary>
public static class Clock
{
    /// <summary>Seconds of game time in each physics step, always.</summary>
    public const float PhysicsStep = 0.02f;

    /// <summary>A longer frame counts as this one, or every wait and tween would jump after a load.</summary>
    public const float LongestFrame = 0.1f;

    private static float gameFrame;
    private static double gathered;
    private static DateTime? simulatedStart;

    /// <summary>Game time of this frame; 0.02 inside a physics step.</summary>
    public static float FrameSeconds => IsInPhysics ? PhysicsStep : gameFrame;

    public static float RealFrameSeconds { get; private set; }

    /// <summary>As long as the frame really took: for counters of frames only.</summary>
    public static float TrueFrameSeconds { get; private set; }

    /// <summary>Game time since the start.</summary>
    public static double Seconds { get; private set; }

    /// <summary>Real time since the start, without pauses.</summary>
    public static double RealSeconds { get; private set; }

    public static long FrameNumber { get; private set; }

    /// <summary>From 0, where the world stands and the interface goes on, to 20.</summary>
    public static float TimeScale
    {
        get => timeScale;
        set => timeScale = Math.Clamp(value, 0, 20);
    }
    private static float timeScale = 1;

    /// <summary>The device's date; in a game without a window one that starts where it was told and goes with the real clock.</summary>
    public static DateTime Now => Held ?? (simulatedStart is { } start ? start.AddSeconds(RealSeconds) : DateTime.Now);

    /// <summary>The date that counts instead, while everybody hears of a pause that began earlier.</summary>
    internal static DateTime? Held { get; set; }

    internal static bool IsInPhysics { get; set; }

    /// <summary>Share of a physics step that has passed since the last one: for pictures between two steps.</summary>
    internal static float StepShare => (float)(gathered / PhysicsStep);

    internal static void Reset(DateTime? startDate)
    {
        gameFrame = 0;
        RealFrameSeconds = 0;
        TrueFrameSeconds = 0;
        gathered = 0;
        Seconds = 0;
        RealSeconds = 0;
        FrameNumber = 0;
        timeScale = 1;
        IsInPhysics = false;
        simulatedStart = startDate;
    }

    internal static void Advance(float seconds)
    {
        TrueFrameSeconds = seconds;
        RealFrameSeconds = Math.Clamp(seconds, 0, LongestFrame);
        gameFrame = RealFrameSeconds * timeScale;
        RealSeconds += RealFrameSeconds;
        Seconds += gameFrame;
        gathered += gameFrame;
        FrameNumber++;
    }

    /// <summary>True while there is a whole step to take. The small allowance keeps sums of fractions from losing one.</summary>
    internal static bool TakePhysicsStep()
    {
        if (gathered < PhysicsStep - 1e-5)
            return false;
        gathered = Math.Max(0, gathered - PhysicsStep);
        return true;
    }
}

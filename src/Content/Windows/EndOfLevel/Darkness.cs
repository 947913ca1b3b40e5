namespace Content;

/// <summary>Lies on whatever dims the battlefield at the end of a level, so that it does not get bright between two windows.</summary>
internal sealed class Darkness : Component
{
    /// <summary>Seconds between two windows that follow one another.</summary>
    private const double LongestGap = 0.1;

    /// <summary>Real time at which it ended.</summary>
    private static double end;

    static Darkness() => App.AtReset(static () => end = double.MinValue);

    /// <summary>It is dark, or was so until just now.</summary>
    public static bool Lasts => Clock.RealSeconds - end < LongestGap;

    protected override void Enable() => end = double.MaxValue;

    protected override void Disable() => end = Clock.RealSeconds;
}

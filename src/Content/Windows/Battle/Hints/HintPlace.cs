namespace Content;

/// <summary>Below the row of waves. It gives way downwards while the health of the base hangs there.</summary>
internal sealed class HintPlace(PlayerBaseBar bar) : Piece, IFrameStep
{
    private const float Room = 64, UnitsPerSecond = 320;

    static HintPlace() => App.AtReset(static () => Lowering = 0);

    /// <summary>Canvas units by which some hint hangs lower than usual now: the marks of a wave give way to it.</summary>
    public static float Lowering { get; private set; }

    void IFrameStep.FrameStep()
    {
        var wanted = bar.IsShown ? -Room : 0;
        if (Rect.Y != wanted)
            Rect.Y = Glide(Rect.Y, wanted);
        Lowering = Glide(Lowering, HintPanel.IsAnyShownIn(Node) ? -Rect.Y : 0);
    }

    private static float Glide(float from, float to)
    {
        var step = UnitsPerSecond * Clock.FrameSeconds;
        return Math.Clamp(to, from - step, from + step);
    }
}

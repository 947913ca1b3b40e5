namespace Content;

/// <summary>Below the row of waves. It gives way downwards while the health of the base hangs there.</summary>
internal sealed class HintPlace(PlayerBaseBar bar) : Piece, IFrameStep
{
    private const float Room = 64, UnitsPerSecond = 320;

    void IFrameStep.FrameStep()
    {
        var wanted = bar.IsShown ? -Room : 0;
        if (Rect.Y == wanted)
            return;
        var step = UnitsPerSecond * Clock.FrameSeconds;
        Rect.Y = Math.Clamp(wanted, Rect.Y - step, Rect.Y + step);
    }
}

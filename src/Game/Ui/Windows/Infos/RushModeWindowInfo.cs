namespace Game;

public sealed class RushModeWindowInfo : BaseWindowInfo
{
    /// <summary>The part of the rush that is over, from 0 to 1.</summary>
    public Func<float>? getCurrentTimeFactor;
    public Action? onRushModeStarted, onOkButtonClicked;
}

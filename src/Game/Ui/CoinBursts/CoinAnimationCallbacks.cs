namespace Game;

/// <summary>What a burst of coins reports. Numbers are what a coin carries.</summary>
public sealed class CoinAnimationCallbacks
{
    public Action<int>? onStartFly, onInitialized, onEndFly;

    /// <summary>Once, after the last coin.</summary>
    public Action? animationEnded;
}

namespace Game;

public static class TweenExtensions
{
    /// <summary>
    /// A delayed call that is needed again and again: a new order takes the place of a waiting one. It goes on while the node is off, and ends with it.
    /// </summary>
    public static void Rearm<T>(this Node node, ref Tween call, float seconds, T state, Action<T> action, TweenClock clock = TweenClock.Game)
    {
        if (call.IsActive)
            call.SetDelay(seconds).Restart();
        else
            call = Tweens.Delay(seconds, state, action).SetClock(clock).LinkTo(node).Keep();
    }
}

namespace Game;

/// <summary>Lets the moment of a clip, which can name a number only, call one of several actions.</summary>
public sealed class EventsInvoker : Component
{
    /// <summary>Some may be missing.</summary>
    public Action?[] events = [];

    public void InvokeEventByIndex(int index) => events[index]?.Invoke();
}

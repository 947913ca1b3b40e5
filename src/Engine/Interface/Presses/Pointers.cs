namespace Engine;

/// <summary>
/// Brings touches to the interface. Off, no press reaches anything, and those that are held end without a click.
/// Of two, the one that was switched on first acts.
/// </summary>
public sealed class Pointers : Component
{
    private static readonly List<Pointers> on = [];

    private readonly List<Press> held = [];
    private Held<Node> hovered;

    static Pointers() => App.AtReset(on.Clear);

    /// <summary>Presses reach the interface.</summary>
    public static bool Work => Acting is not null;

    private static Pointers? Acting => on.Find(static pointers => pointers.IsEnabled);

    protected override void Enable() => on.Add(this);

    protected override void Disable()
    {
        on.Remove(this);
        while (held.Count > 0)
            End(held[^1], mayClick: false);
        Hover(null);
    }

    /// <summary>Input was switched off under a finger that is still down: it presses again what it began on, unless something else lies there now.</summary>
    public static void Resume(Touch touch, Node on)
    {
        if (!touch.IsOver && Acting is { } acting && acting.Find(touch) is null && Canvases.Find(touch.Start) == on)
            acting.Begin(touch);
    }

    internal static void Step() => Acting?.Follow();

    private void Follow()
    {
        var touches = Touches.All;
        for (var i = 0; i < touches.Count && IsEnabled; i++)
        {
            var touch = touches[i];
            if (touch.IsNew)
                Begin(touch);
            if (Find(touch) is not { } press)
                continue;
            press.Move(held);
            if (touch.IsOver && held.Contains(press))
                End(press, mayClick: !touch.IsLost);
        }
        EndLostPresses();
        if (!IsEnabled)
            return;
        var place = touches.Count > 0 ? touches[0].Position : Touches.Mouse;
        Hover(place is { } point ? Press.OwnerOf<IHovered>(Canvases.Find(point)) : null);
    }

    private void Begin(Touch touch)
    {
        var press = Spare.Take();
        held.Add(press);
        Deliberate.Begin(touch);
        press.Begin(touch, Canvases.Find(touch.Start)); // it may have moved on since
    }

    private void End(Press press, bool mayClick)
    {
        held.Remove(press);
        Deliberate.End(press.Touch);
        press.End(mayClick);
        Spare.Return(press);
    }

    /// <summary>Fingers that were lifted while a guest held the game, or another dispatcher acted.</summary>
    private void EndLostPresses()
    {
        for (var i = held.Count - 1; i >= 0; i--)
        {
            if (i < held.Count && held[i].Touch.IsOver)
                End(held[i], mayClick: false);
        }
    }

    private Press? Find(Touch touch)
    {
        foreach (var press in held)
        {
            if (press.Touch == touch)
                return press;
        }
        return null;
    }

    private void Hover(Node? node)
    {
        var last = hovered.Value;
        if (node == last)
            return;
        hovered = node;
        Press.Tell<IHovered, bool>(last, false, static (owner, isOver) => owner.Hovered(isOver));
        Press.Tell<IHovered, bool>(node, true, static (owner, isOver) => owner.Hovered(isOver));
    }

    private static class Spare
    {
        private static readonly Stack<Press> presses = new();

        public static Press Take() => presses.TryPop(out var press) ? press : new Press();

        public static void Return(Press press) => presses.Push(press);
    }
}

namespace Engine;

/// <summary>One touch and those who follow it, from its beginning to its end.</summary>
internal sealed class Press
{
    /// <summary>Canvas units after which a touch is more than a tap.</summary>
    public const float DragBegins = 14;

    private Held<Node> pressed, dragged, clicked;
    private Vector2 last;
    private bool isDrag;

    public Touch Touch { get; private set; } = null!;

    public void Begin(Touch touch, Node? on)
    {
        Touch = touch;
        last = touch.Start;
        isDrag = false;
        pressed = OwnerOf<IPressed>(on);
        dragged = OwnerOf<IDragged>(on);
        clicked = OwnerOf<IClicked>(on);
        Tell<IPressed, Touch>(pressed.Value, touch, static (owner, touch) => owner.PressBegan(touch));
    }

    public void Move()
    {
        if (Touch.Position == last)
            return;
        last = Touch.Position;
        Tell<IPressed, Touch>(pressed.Value, Touch, static (owner, touch) => owner.PressMoved(touch));
        if (!isDrag && dragged.Value is not null && Vector2.Distance(Touch.Start, last) >= DragBegins)
        {
            isDrag = true;
            Tell<IDragged, Touch>(dragged.Value, Touch, static (owner, touch) => owner.DragBegan(touch));
        }
        if (isDrag)
            Tell<IDragged, Touch>(dragged.Value, Touch, static (owner, touch) => owner.Dragged(touch));
    }

    public void End(bool mayClick)
    {
        var isClick = mayClick && !isDrag && clicked.Value is { } owner && OwnerOf<IClicked>(Canvases.Find(Touch.Position)) == owner;
        Tell<IPressed, Touch>(pressed.Value, Touch, static (owner, touch) => owner.PressEnded(touch));
        if (isDrag)
            Tell<IDragged, Touch>(dragged.Value, Touch, static (owner, touch) => owner.DragEnded(touch));
        if (isClick)
            Tell<IClicked, Touch>(clicked.Value, Touch, static (owner, touch) => owner.Clicked(touch));
        pressed = dragged = clicked = default; // it is used again, and would keep a whole scene until then
    }

    /// <summary>The nearest node upwards that has the ability switched on.</summary>
    public static Node? OwnerOf<T>(Node? node) where T : class
    {
        for (; node is not null; node = node.Parent)
        {
            foreach (var component in node.Components)
            {
                if (component is T && component.IsEnabled)
                    return node;
            }
        }
        return null;
    }

    /// <summary>All on the node that have the ability. A failing one is logged, and the next one follows.</summary>
    public static void Tell<T, TState>(Node? node, TState state, Action<T, TState> news) where T : class
    {
        for (var i = 0; i < node?.Components.Count; i++)
        {
            var component = node.Components[i];
            if (component is not T owner || !component.IsEnabled)
                continue;
            try
            {
                news(owner, state);
            }
            catch (Exception error)
            {
                Log.Error($"{component} failed.", error);
            }
        }
    }
}

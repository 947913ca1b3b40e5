namespace Engine;

/// <summary>Takes clicks on its node and all that lies on it.</summary>
public sealed class Button : Piece, IClicked
{
    /// <summary>Its own reaction, before all listeners.</summary>
    public Action? Action { get; set; }

    public event Action<Button>? Clicked;

    public bool TakesDoubleClickAsOne { get; set; }

    /// <summary>On, and no group above says otherwise.</summary>
    public bool Works
    {
        get
        {
            if (!IsEnabled)
                return false;
            for (var node = Node; node is not null; node = node.Parent)
            {
                if (node.Get<Group>() is { ButtonsWork: false })
                    return false;
            }
            return true;
        }
    }

    /// <summary>The last touch was no tap too many.</summary>
    public bool IsMeant => Node.Get<Deliberate>() is not { IsEnabled: true, IsMeant: false };

    /// <summary>As if the player had done it.</summary>
    public void Click()
    {
        if (!Works)
            return;
        Action?.Invoke();
        Clicked?.Invoke(this);
    }

    void IClicked.Clicked(Touch touch)
    {
        if (IsMeant)
            Click();
    }
}

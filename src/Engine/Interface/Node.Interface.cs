namespace Engine;

/// <summary>What makes a node a part of the interface.</summary>
public sealed partial class Node
{
    /// <summary>Its place on a canvas. Things of the world have none.</summary>
    public Rect Rect
    {
        get => OwnRect ?? throw new InvalidOperationException($"{this} is no part of the interface: it has no rectangle.");
        set
        {
            OwnRect?.Destroy();
            Components.Add(value);
        }
    }
}

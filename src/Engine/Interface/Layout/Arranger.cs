namespace Engine;

/// <summary>Gives the children of its node their places. Those that are off or gone count for nothing.</summary>
public abstract class Arranger : Piece, IContent
{
    /// <summary>Between two children.</summary>
    public float Gap
    {
        get => gap;
        set => Change(ref gap, value);
    }
    private float gap;

    /// <summary>Room kept free inside the edges.</summary>
    public Margins Margins
    {
        get => margins;
        set => Change(ref margins, value);
    }
    private Margins margins;

    /// <summary>Where the children lie when there is room left.</summary>
    public Vector2 Align
    {
        get => align;
        set => Change(ref align, value);
    }
    private Vector2 align = Spot.Centre;

    public abstract float WantedWidth { get; }

    public abstract float WantedHeight(float width);

    internal abstract void Arrange(Vector2 size);

    private protected void Change<T>(ref T field, T value) where T : struct, IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        Node?.OwnRect?.ContentChanged();
    }

    /// <summary>The next child that counts, from an index on.</summary>
    private protected Rect? Next(ref int index)
    {
        while (index < Node.Children.Count)
        {
            var child = Node.Children[index++];
            if (child is { IsOn: true, OwnRect: { } rect })
                return rect;
        }
        return null;
    }
}

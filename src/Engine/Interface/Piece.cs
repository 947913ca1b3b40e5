namespace Engine;

/// <summary>
/// A component of an interface node. It may stand for its node, so that a screen reads like what it shows:
/// <c>new Panel(style) { Rect = new(300, 120), Components = { new Button() }, Children = { new Label("Play") } }</c>.
/// </summary>
public abstract class Piece : Component
{
    public string Name
    {
        get => Own().Name;
        set => Own().Name = value;
    }

    public Rect Rect
    {
        get => Own().Rect;
        set => Own().Rect = value;
    }

    /// <summary>All that its node can do.</summary>
    public ComponentList Components => Own().Components;

    public virtual NodeList Children => Own().Children;

    public static implicit operator Node(Piece piece) => piece.Own();

    internal override void Joined()
    {
        if (Node.OwnRect is null)
            Node.Rect = new Rect();
    }

    /// <summary>The content wants another size than before.</summary>
    protected void SizeChanged() => Node?.OwnRect?.Unsettle();

    private Node Own()
    {
        if (Node is null)
            new Node(GetType().Name).Components.Add(this);
        return Node!;
    }
}

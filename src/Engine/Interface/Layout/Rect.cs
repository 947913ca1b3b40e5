using SkiaSharp;

namespace Engine;

/// <summary>
/// The place of an interface node within its parent, in canvas units, y up. It is settled when it is read, so it is never a frame late.
/// Position, turn and scale are the node's own: whatever moves nodes moves these.
/// </summary>
public sealed class Rect(Length width, Length height) : Component
{
    private Vector2 at = Spot.Centre, pivot = Spot.Centre, anchoredPosition, size, rest;
    private Vector2? own;
    private Length width = width, height = height;
    private bool isArranged;

    /// <summary>As it was placed last: x counts to the left, and what begins left begins right.</summary>
    internal bool IsTurned { get; private set; }

    /// <summary>Fills its parent.</summary>
    public Rect() : this(Length.Full, Length.Full) { }

    /// <summary>Covers the whole screen, if its parent stands in the middle of that.</summary>
    public static Rect OverScreen() => new(Length.Screen, Length.Screen);

    /// <summary>The point of its parent where it lies. See <see cref="Spot"/>.</summary>
    public Vector2 At
    {
        get => at;
        set => Change(ref at, value);
    }

    /// <summary>Its own point that lies there: the same one, unless set.</summary>
    public Vector2 Own
    {
        get => own ?? at;
        set
        {
            own = value;
            Unsettle();
        }
    }

    /// <summary>Its own point about which it turns and scales, and where its node is: the middle, unless set.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => Change(ref pivot, value);
    }

    /// <summary>How far it lies from there. In a row, column or grid: from the place that it was given.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set
        {
            if (Node?.Parent?.OwnRect is null)
                anchoredPosition = value;
            else
                Node.LocalPosition += new Vector3(Turn(value - anchoredPosition), 0);
        }
    }

    public float X
    {
        get => anchoredPosition.X;
        set => AnchoredPosition = anchoredPosition with { X = value };
    }

    public float Y
    {
        get => anchoredPosition.Y;
        set => AnchoredPosition = anchoredPosition with { Y = value };
    }

    public Length Width
    {
        get => width;
        set => Change(ref width, value);
    }

    public Length Height
    {
        get => height;
        set => Change(ref height, value);
    }

    /// <summary>In canvas units, before any scale. Setting it makes both lengths fixed ones.</summary>
    public Vector2 Size
    {
        get
        {
            Node?.Settle();
            return size;
        }
        set
        {
            if (width == value.X && height == value.Y)
                return;
            width = value.X;
            height = value.Y;
            Unsettle();
        }
    }

    /// <summary>Where a point of the rectangle is: in canvas units, or in the world below a <see cref="WorldPanel"/>.</summary>
    public Vector3 PointAt(Vector2 spot) => Node.ToWorldPoint(new Vector3(Size * (spot - pivot), 0));

    /// <summary>Does it hold this point of the canvas?</summary>
    public bool Contains(Vector2 point) => Contains(new Vector3(point, 0));

    internal bool Contains(Vector3 point)
    {
        var scale = Node.WorldScale;
        if (scale.X == 0 || scale.Y == 0)
            return false;
        var local = Node.ToLocalPoint(point);
        var corner = new Vector2(local.X, local.Y) + Size * pivot;
        return corner.X >= 0 && corner.Y >= 0 && corner.X <= size.X && corner.Y <= size.Y;
    }

    /// <summary>The rectangle as the painter has it: from the pivot, y down.</summary>
    internal SKRect Box
    {
        get
        {
            var (wide, high) = (Size.X, size.Y);
            return SKRect.Create(-wide * pivot.X, -high * (1 - pivot.Y), wide, high);
        }
    }

    internal Branch Branch => branch ??= new Branch(Node);
    private Branch? branch;

    /// <summary>The size of the canvas that it lies on.</summary>
    private Vector2 Screen
    {
        get
        {
            var root = Node;
            while (root.Parent?.OwnRect is not null)
                root = root.Parent;
            return root == Node ? View.CanvasSize : root.OwnRect!.size;
        }
    }

    /// <summary>Given by the parent's row, column or grid.</summary>
    internal Slot? Slot { get; set; }

    internal override void Joined()
    {
        Node.OwnRect = this;
        Unsettle();
    }

    /// <summary>The content or the own lengths want another size.</summary>
    internal void Unsettle()
    {
        if (Node is null)
            return;
        Node.Unsettle();
        Node.Parent?.OwnRect?.ContentChanged();
    }

    /// <summary>Children came, went, changed places or want another size.</summary>
    internal void ContentChanged()
    {
        if (Node.Get<Arranger>() is null)
            return;
        isArranged = false;
        if (width.Fits || height.Fits)
            Unsettle();
        else
            Node.Unsettle();
    }

    /// <summary>The node was put somewhere by hand.</summary>
    internal void Moved(Vector3 local)
    {
        if (Node.Parent?.OwnRect is not null)
            anchoredPosition = Turn(new Vector2(local.X, local.Y) - rest);
    }

    /// <summary>Works out size and place when the parent's are known. Without a parent it stays where its node is, and measures itself by the canvas.</summary>
    internal Vector3 Place(Vector3 local)
    {
        var parent = Node.Parent?.OwnRect;
        var slot = Slot ?? new Slot(Vector2.Zero, parent?.size ?? View.CanvasSize);
        var wide = slot.SetsWidth ? slot.Size.X : MeasureWidth(slot.Size.X);
        var settled = new Vector2(wide, slot.SetsHeight ? slot.Size.Y : MeasureHeight(slot.Size.Y, wide));
        if (settled != size || !isArranged)
        {
            size = settled;
            isArranged = true;
            Node.Get<Arranger>()?.Arrange(size);
        }
        if (parent is null)
            return local;
        IsTurned = FollowsText.IsTurned(Node);
        var corner = slot.Corner + slot.Size * at - size * Own;
        if (IsTurned)
            corner.X = parent.size.X - corner.X - size.X;
        rest = corner + size * pivot - parent.size * parent.pivot;
        return new Vector3(rest + Turn(anchoredPosition), local.Z);
    }

    internal float MeasureWidth(float room) =>
        width.Share * (width.IsOfScreen ? Screen.X : room) + width.Units + (width.Fits ? Node.Get<IContent>()?.WantedWidth ?? 0 : 0);

    internal float MeasureHeight(float room, float ownWidth) =>
        height.Share * (height.IsOfScreen ? Screen.Y : room) + height.Units + (height.Fits ? Node.Get<IContent>()?.WantedHeight(ownWidth) ?? 0 : 0);

    private Vector2 Turn(Vector2 way) => IsTurned ? way with { X = -way.X } : way;

    private void Change<T>(ref T field, T value) where T : struct, IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        Unsettle();
    }
}

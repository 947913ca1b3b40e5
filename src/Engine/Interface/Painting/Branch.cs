using SkiaSharp;

namespace Engine;

/// <summary>What the painter knows of an interface node and all below it.</summary>
internal sealed class Branch : IPrinted
{
    /// <summary>Frames for which a branch must stay the same before all of it becomes one picture.</summary>
    private const int Patience = 20;

    private readonly Print print;
    private readonly List<Branch> children = [];
    private int order;

    public Branch(Node node)
    {
        Node = node;
        print = new Print(this);
    }

    public Node Node { get; }

    /// <summary>A number that stays the same as long as the branch looks the same.</summary>
    public ulong Look { get; private set; }

    /// <summary>Frames since it last looked different.</summary>
    public int StillFor { get; private set; }

    /// <summary>Where the node lies in its parent: moved, turned, scaled; y down.</summary>
    public Matrix3x2 Place { get; private set; }

    /// <summary>Of its group.</summary>
    public float Alpha { get; private set; }

    /// <summary>All that the branch paints, from the node's pivot, y down.</summary>
    public SKRect Room { get; private set; }

    /// <summary>Units of area to lay down when it is painted piece by piece.</summary>
    public float Cost { get; private set; }

    private float Area => Room.Width * Room.Height;

    /// <summary>Looks at the whole branch; nothing is painted yet.</summary>
    public void Inspect()
    {
        var rect = Node.OwnRect!;
        var size = rect.Size;
        Place = PlaceOf(Node);
        Alpha = Node.Get<Group>() is { IsEnabled: true } group ? Math.Clamp(group.Alpha, 0, 1) : 1;
        var look = new LookMaker(size.X, size.Y);
        Room = SKRect.Empty;
        Cost = 0;
        if (Alpha > 0)
            InspectContent(rect.Box, ref look);
        StillFor = look.Value == Look ? StillFor + 1 : 0;
        Look = look.Value;
    }

    /// <param name="parent">from its parent's pivot to pixels</param>
    /// <param name="clip">pixels that can be seen</param>
    public void Paint(SKCanvas canvas, in Matrix3x2 parent, SKRect clip)
    {
        var place = Place * parent;
        var tint = new Tint(Alpha);
        if (tint.HidesAll || !place.ToSk().MapRect(Room).IntersectsWith(clip))
            return;
        if (Alpha < 1 || StillFor > Patience && Area < Cost)
            print.Show(canvas, Look, Room, place, tint);
        else
            PaintPieces(canvas, place, clip);
    }

    /// <summary>At full alpha.</summary>
    /// <param name="place">from its own pivot to pixels</param>
    public void PaintAt(SKCanvas canvas, in Matrix3x2 place) => PaintPieces(canvas, place, canvas.DeviceClipBounds);

    private void InspectContent(SKRect box, ref LookMaker look)
    {
        foreach (var component in Node.Components)
        {
            if (component is not Painted { IsEnabled: true } piece)
                continue;
            look.Add(piece.Inspect());
            Take(piece.RoomFor(box));
        }
        var clip = Node.Get<ClipArea>() is { IsEnabled: true } area ? area : null;
        look.Add(clip?.Radius ?? -1);
        foreach (var branch in FindChildren())
        {
            branch.Inspect();
            if (branch.Alpha <= 0)
                continue;
            look.Add(branch.Look);
            look.Add(branch.Place);
            look.Add(branch.Alpha);
            var room = branch.Place.ToSk().MapRect(branch.Room);
            if (clip is not null && !room.IntersectsWith(box))
                continue;
            Take(clip is null ? room : SKRect.Intersect(room, box), MathF.Min(branch.Cost, branch.Area));
        }
    }

    /// <summary>All branches right below that are on, the lowest first.</summary>
    public List<Branch> FindChildren()
    {
        children.Clear();
        foreach (var child in Node.Children.AsSpan())
        {
            if (child is { IsActive: true, OwnRect: { } rect })
                Stack(rect.Branch);
        }
        return children;
    }

    /// <summary>Above those that came before it, but for raised ones.</summary>
    private void Stack(Branch child)
    {
        child.order = child.Node.Get<Raised>() is { IsEnabled: true } raised ? raised.Order : 0;
        var place = children.Count;
        while (place > 0 && children[place - 1].order > child.order)
            place--;
        children.Insert(place, child);
    }

    private void Take(SKRect room, float? cost = null)
    {
        if (room.IsEmpty)
            return;
        Room = Room.IsEmpty ? room : SKRect.Union(Room, room);
        Cost += cost ?? room.Width * room.Height;
    }

    private void PaintPieces(SKCanvas canvas, in Matrix3x2 place, SKRect clip)
    {
        var box = Node.OwnRect!.Box;
        foreach (var component in Node.Components)
        {
            if (component is Painted { IsEnabled: true } piece)
                piece.Show(canvas, box, place);
        }
        var area = Node.Get<ClipArea>() is { IsEnabled: true } found ? found : null;
        if (area is not null)
        {
            canvas.Save();
            canvas.SetMatrix(place.ToSk());
            area.Clip(canvas, box);
            clip = SKRect.Intersect(clip, place.ToSk().MapRect(box));
        }
        foreach (var branch in children)
            branch.Paint(canvas, place, clip);
        if (area is not null)
            canvas.Restore();
    }

    private static Matrix3x2 PlaceOf(Node node)
    {
        var position = node.LocalPosition;
        var scale = node.LocalScale;
        var turn = node.LocalRotation;
        if (turn.IsIdentity)
            return new Matrix3x2(scale.X, 0, 0, scale.Y, position.X, -position.Y);
        var turned = Matrix4x4.CreateFromQuaternion(turn);
        return new Matrix3x2(turned.M11 * scale.X, -turned.M12 * scale.X, -turned.M21 * scale.Y, turned.M22 * scale.Y, position.X, -position.Y);
    }
}

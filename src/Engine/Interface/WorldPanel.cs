namespace Engine;

/// <summary>
/// The root of a branch of the interface that lies on a plane in the world. Its node's scale says how many metres a unit is;
/// it is read by whoever looks along its node's forward direction. Its picture is painted anew only when something on it changes.
/// </summary>
public sealed class WorldPanel : Piece
{
    private const float Lying = 0.9f; // how steeply it must look down to count as a mark on the ground

    private static readonly List<WorldPanel> all = [];

    private int cell, generation = -1;
    private Vector2 size;
    private ulong shownLook;

    static WorldPanel() => App.AtReset(all.Clear);

    /// <summary>Of its picture, in a window as large as the <see cref="View.Column"/>.</summary>
    public float PixelsPerUnit { get; init; } = 1;

    /// <summary>Metres by which it is pulled towards the viewer, so that what stands there does not hide it.</summary>
    public float Pull { get; init; } = 0.1f;

    /// <summary>Through which it is pressed. The main one, unless set.</summary>
    public Camera? Camera { get; set; }

    protected override void Enable() => all.Add(this);

    protected override void Disable() => all.Remove(this);

    internal override void LeaveWorld() => all.Remove(this);

    internal static void AddTo(Puffs puffs, uint layers)
    {
        foreach (var panel in all)
        {
            if ((layers & 1u << panel.Node.Layer) != 0)
                panel.AddTo(puffs);
        }
    }

    /// <summary>What lies under a point of the screen on the nearest panel.</summary>
    internal static Node? Find(Vector2 point)
    {
        var nearest = (Node?)null;
        var distance = float.MaxValue;
        foreach (var panel in all)
        {
            if ((panel.Camera ?? Cameras.Main) is not { } camera)
                continue;
            var ray = camera.RayThrough(point / View.CanvasSize);
            var facing = panel.Node.Forward;
            var away = Vector3.Dot(panel.Node.Position - ray.From, facing) / Vector3.Dot(ray.Along, facing);
            if (away > 0 && away < distance && HitTest.Find(panel.Node, ray.From + ray.Along * away) is { } found)
                (nearest, distance) = (found, away);
        }
        return nearest;
    }

    private void AddTo(Puffs puffs)
    {
        var branch = Rect.Branch;
        branch.Inspect();
        if (branch.Alpha <= 0 || Node.WorldScale.X <= 0)
            return;
        if (generation != Atlas.Generation || size != Rect.Size || shownLook != branch.Look)
            Repaint(branch);
        var middle = Rect.PointAt(Spot.Centre);
        var (right, up) = (Rect.PointAt(Spot.Right) - middle, Rect.PointAt(Spot.Top) - middle);
        var layer = Node.Forward.Y < -Lying ? PuffLayer.Ground : PuffLayer.Air;
        puffs.AddSheet(cell, middle, right, up, Vector4.One with { W = branch.Alpha }, layer, Pull);
    }

    private void Repaint(Branch branch)
    {
        var pixelsPerUnit = PixelsPerUnit * Atlas.Sharpness;
        if (generation != Atlas.Generation || size != Rect.Size)
        {
            size = Rect.Size;
            cell = Atlas.Take((int)MathF.Ceiling(size.X * pixelsPerUnit), (int)MathF.Ceiling(size.Y * pixelsPerUnit));
            generation = Atlas.Generation;
        }
        shownLook = branch.Look;
        var canvas = Atlas.Paint(cell);
        var box = Rect.Box;
        canvas.Scale(pixelsPerUnit);
        canvas.Translate(-box.Left, -box.Top);
        Prints.IsTaking = true; // this is one
        branch.PaintAt(canvas, canvas.TotalMatrix.ToNumerics());
        Prints.IsTaking = false;
        canvas.Restore();
    }
}

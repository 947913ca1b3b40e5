using SkiaSharp;

namespace Engine;

/// <summary>
/// The root of a branch of the interface that lies on a plane in the world. Its node's scale says how many metres a unit is;
/// it is read by whoever looks along its node's forward direction. Its picture is painted anew only when something on it changes.
/// </summary>
public sealed class WorldPanel : Piece, IDisposable
{
    private static readonly List<WorldPanel> all = [];

    private SKSurface? surface;
    private ulong shownLook;

    static WorldPanel() => App.AtReset(all.Clear);

    public static IReadOnlyList<WorldPanel> All => all;

    /// <summary>Of its picture.</summary>
    public float PixelsPerUnit { get; init; } = 1;

    /// <summary>Its picture: as large as its rectangle, first row on top, alpha multiplied in. Null before the first <see cref="Repaint"/>.</summary>
    public SKPixmap? Picture { get; private set; }

    /// <summary>Brings the picture up to date. True if it is another one than before.</summary>
    public bool Repaint()
    {
        var branch = Rect.Branch;
        branch.Inspect();
        if (branch.Look == shownLook && Picture is not null)
            return false;
        shownLook = branch.Look;
        var size = Rect.Size * PixelsPerUnit;
        var info = new SKImageInfo((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y), SKColorType.Rgba8888, SKAlphaType.Premul);
        if (Picture is null || Picture.Width != info.Width || Picture.Height != info.Height)
        {
            Dispose();
            surface = SKSurface.Create(info);
            Picture = surface.PeekPixels();
        }
        Paint(surface!.Canvas);
        return true;
    }

    /// <summary>Gives its picture back.</summary>
    public void Dispose()
    {
        Picture?.Dispose();
        surface?.Dispose();
        (Picture, surface) = (null, null);
    }

    protected override void Enable() => all.Add(this);

    protected override void Disable()
    {
        all.Remove(this);
        Dispose();
    }

    /// <summary>What lies under a point of the screen on the nearest panel.</summary>
    internal static Node? Find(Vector2 point)
    {
        if (all.Count == 0 || Cameras.Main is not { } camera)
            return null;
        var ray = camera.RayThrough(point / View.CanvasSize);
        var (nearest, distance) = ((Node?)null, float.MaxValue);
        foreach (var panel in all)
        {
            var facing = panel.Node.Forward;
            var away = Vector3.Dot(panel.Node.Position - ray.From, facing) / Vector3.Dot(ray.Along, facing);
            if (away > 0 && away < distance && HitTest.Find(panel.Node, ray.From + ray.Along * away) is { } found)
                (nearest, distance) = (found, away);
        }
        return nearest;
    }

    private void Paint(SKCanvas canvas)
    {
        canvas.Clear(SKColors.Transparent);
        canvas.Save();
        canvas.Scale(PixelsPerUnit);
        var box = Rect.Box;
        canvas.Translate(-box.Left, -box.Top);
        Painter.Paint(canvas, Rect.Branch, Matrix3x2.Identity);
        canvas.Restore();
    }
}

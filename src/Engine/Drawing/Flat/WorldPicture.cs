using SkiaSharp;

namespace Engine;

/// <summary>A flat picture in the world: an icon over a head, a sign on the ground, a trap that is one drawing.</summary>
public sealed class WorldPicture(IPicture picture) : FlatThing
{
    private const float PixelsPerMetre = 110;
    private const int LargestSide = 512, SmallestSide = 32;

    private static readonly AtlasIndex<(IPicture Picture, int Width, int Height)> known = new();

    public IPicture Picture { get; set; } = picture;

    /// <summary>Width and height in metres.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    public Colour Tint { get; set; } = Colour.White;

    /// <summary>How much of it is there, from its lower edge up.</summary>
    public float Fill { get; set; } = 1;

    /// <summary>Else it lies as its node does, and is read by whoever looks along the node's forward direction.</summary>
    public bool FacesViewer { get; init; } = true;

    /// <summary>Metres by which it is pulled towards the viewer, so that what stands there does not hide it.</summary>
    public float Pull { get; init; } = 0.1f;

    protected override void AddTo(Puffs puffs)
    {
        if (Tint.Alpha <= 0 || Fill <= 0)
            return;
        var scale = Node.WorldScale;
        var half = Size * new Vector2(scale.X, scale.Y) / 2;
        var (right, up) = FacesViewer ? (puffs.Right, puffs.Up) : (Node.Right, Node.Up);
        var isLying = !FacesViewer && MathF.Abs(Node.Forward.Y) > 0.9f;
        puffs.AddSheet(Cell(), Node.Position, right * half.X, up * half.Y, Puffs.Lit(Tint, 1), isLying ? PuffLayer.Ground : PuffLayer.Air, Pull, Fill);
    }

    private int Cell()
    {
        var pixels = Size * (PixelsPerMetre * Atlas.Sharpness);
        pixels *= MathF.Min(1, LargestSide / MathF.Max(pixels.X, pixels.Y));
        var (width, height) = (Math.Max((int)pixels.X, SmallestSide), Math.Max((int)pixels.Y, SmallestSide));
        if (known.Has((Picture, width, height), out var cell))
            return cell;
        cell = known.Take((Picture, width, height), width, height);
        var canvas = Atlas.Paint(cell);
        Picture.Draw(canvas, SKRect.Create(width, height));
        canvas.Restore();
        return cell;
    }
}

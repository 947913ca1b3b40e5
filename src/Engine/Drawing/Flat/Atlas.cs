using SkiaSharp;

namespace Engine;

/// <summary>
/// One large picture that holds all letters, signs and panels of the world, so that they are drawn together.
/// Full, it starts anew: cells of an earlier <see cref="Generation"/> are gone.
/// </summary>
internal static class Atlas
{
    public const int Size = 2048;

    private const int Gap = 2; // pixels between cells, or they would bleed into each other
    private const float LeastSharpness = 0.5f, MostSharpness = 1.25f, SharpnessStep = 0.125f;

    private static readonly List<SKRectI> cells = [];
    private static readonly List<int> changes = [];
    private static SKSurface? surface;
    private static int left, top, rowHeight;

    static Atlas() => App.AtReset(Clear);

    public static int Generation { get; private set; }

    /// <summary>
    /// Pixels to paint for each that a window as large as the <see cref="View.Column"/> would need. Pictures much larger than they are shown
    /// lose their thin lines.
    /// </summary>
    public static float Sharpness { get; private set; } = 1;

    /// <summary>By their numbers.</summary>
    public static IReadOnlyList<SKRectI> Cells => cells;

    /// <summary>Which cells were painted, in order: the graphics card's copy follows it.</summary>
    public static IReadOnlyList<int> Changes => changes;

    public static SKPixmap Pixels => Surface.PeekPixels();

    private static SKSurface Surface => surface ??= SKSurface.Create(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));

    /// <summary>Starts anew if the window has become much larger or smaller.</summary>
    public static void FitWindow()
    {
        var pixelsPerUnit = View.Size.Y / View.CanvasSize.Y;
        var wanted = Math.Clamp(MathF.Ceiling(pixelsPerUnit / SharpnessStep) * SharpnessStep, LeastSharpness, MostSharpness);
        if (wanted == Sharpness)
            return;
        Sharpness = wanted;
        Clear();
    }

    /// <summary>A free cell, in the present row or in a new one below.</summary>
    public static int Take(int width, int height)
    {
        width = Math.Clamp(width, 1, Size - Gap);
        height = Math.Clamp(height, 1, Size - Gap);
        if (left + width + Gap > Size)
        {
            left = 0;
            top = top + rowHeight;
            rowHeight = 0;
        }
        if (top + height + Gap > Size)
            Clear();
        cells.Add(SKRectI.Create(left, top, width, height));
        left += width + Gap;
        rowHeight = Math.Max(rowHeight, height + Gap);
        return cells.Count - 1;
    }

    /// <summary>An empty canvas that begins at the cell's upper left corner. Restore it when done.</summary>
    public static SKCanvas Paint(int cell)
    {
        changes.Add(cell);
        var canvas = Surface.Canvas;
        canvas.Save();
        canvas.ClipRect(WithEdge(cells[cell]));
        canvas.Clear(SKColors.Transparent);
        canvas.ClipRect(cells[cell]);
        canvas.Translate(cells[cell].Left, cells[cell].Top);
        return canvas;
    }

    /// <summary>With the pixels round it that mix into it on the screen. They are cleared with it: cells of an earlier generation lay there.</summary>
    public static SKRectI WithEdge(SKRectI cell) => SKRectI.Intersect(SKRectI.Inflate(cell, Gap / 2, Gap / 2), SKRectI.Create(Size, Size));

    private static void Clear()
    {
        cells.Clear();
        changes.Clear();
        left = 0;
        top = 0;
        rowHeight = 0;
        Generation++;
    }
}

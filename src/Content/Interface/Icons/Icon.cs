using SkiaSharp;

namespace Content;

/// <summary>
/// An icon made of shapes. All get the same build: one dark outline around the whole, a solid drop below,
/// a vertical gradient and a light upper edge; so they look like one family.
/// </summary>
public sealed class Icon(string name, params Shape[] shapes) : IPicture
{
    private const float Side = 112; // the outline needs more than the shapes' 100

    public string Name { get; } = $"Icons/{name}";

    public Vector2 Size => new(100);

    public bool ShowsTheWay { get; init; }

    /// <summary>For the middle of a text.</summary>
    public string Tag { get; } = $"<sprite={name}>";

    public void Draw(SKCanvas canvas, SKRect room)
    {
        var scale = Math.Min(room.Width, room.Height) / Side;
        canvas.Save();
        canvas.Translate(room.MidX - 50 * scale, room.MidY - 51.5f * scale);
        canvas.Scale(scale);
        DrawOutline(canvas);
        foreach (var shape in shapes)
            Fill(canvas, shape);
        canvas.Restore();
    }

    private void DrawOutline(SKCanvas canvas)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = Colours.Ink.ToSk(),
            Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 10, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round,
        };
        for (var drop = 3; drop >= 0; drop -= 3)
        {
            canvas.Save();
            canvas.Translate(0, drop);
            foreach (var shape in shapes)
            {
                if (shape.IsLined)
                    canvas.DrawPath(shape.Path, paint);
            }
            canvas.Restore();
        }
    }

    private static void Fill(SKCanvas canvas, Shape shape)
    {
        using var shader = Gradient.Down(shape.Path.Bounds, shape.Top, shape.Bottom);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(shape.Path, paint);
        if (shape.IsLined)
            Light(canvas, shape.Path);
    }

    /// <summary>The light edge: the shape without the same shape moved down.</summary>
    private static void Light(SKCanvas canvas, SKPath path)
    {
        using var moved = new SKPath(path);
        moved.Transform(SKMatrix.CreateTranslation(0, 5));
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(120) };
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
        canvas.ClipPath(moved, SKClipOperation.Difference, true);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }
}

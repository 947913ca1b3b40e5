using SkiaSharp;

namespace Desktop;

/// <summary>Fills the bars beside the view with the picture itself: large, dark and out of focus.</summary>
internal sealed class Surroundings(GRContext context) : IDisposable
{
    /// <summary>So few pixels that nothing can be told apart, then enough to spread them softly.</summary>
    private static readonly SKRect coarse = SKRect.Create(18, 32), soft = SKRect.Create(90, 160);

    private readonly SKSurface small = NewSurface(context, coarse), middle = NewSurface(context, soft);
    private readonly SKPaint dark = new() { ColorFilter = SKColorFilter.CreateLighting(new SKColor(0x50, 0x4A, 0x4A), SKColors.Black) };

    public void Paint(SKSurface window, (int Width, int Height) size)
    {
        var view = SKRectI.Create((int)View.Corner.X, (int)(size.Height - View.Corner.Y - View.Size.Y), (int)View.Size.X, (int)View.Size.Y);
        if (view.Width >= size.Width && view.Height >= size.Height)
            return;
        using (var picture = window.Snapshot(view))
            small.Canvas.DrawImage(picture, coarse, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using (var picture = small.Snapshot())
            middle.Canvas.DrawImage(picture, soft, new SKSamplingOptions(SKCubicResampler.Mitchell), dark);
        using var surroundings = middle.Snapshot();
        var canvas = window.Canvas;
        canvas.Save();
        canvas.ClipRect(view, SKClipOperation.Difference);
        var scale = MathF.Max(size.Width / soft.Width, size.Height / soft.Height);
        var (width, height) = (soft.Width * scale, soft.Height * scale);
        var room = SKRect.Create((size.Width - width) / 2, (size.Height - height) / 2, width, height);
        canvas.DrawImage(surroundings, room, new SKSamplingOptions(SKFilterMode.Linear));
        canvas.Restore();
    }

    public void Dispose()
    {
        dark.Dispose();
        small.Dispose();
        middle.Dispose();
    }

    private static SKSurface NewSurface(GRContext context, SKRect size) =>
        SKSurface.Create(context, budgeted: true, new SKImageInfo((int)size.Width, (int)size.Height, SKColorType.Rgba8888));
}

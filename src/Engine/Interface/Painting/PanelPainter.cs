using SkiaSharp;

namespace Engine;

/// <summary>Paints panels of any size from their style; corners keep their shape.</summary>
public static class PanelPainter
{
    private static readonly SKMaskFilter softShadow = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 11);

    /// <param name="press">from 0, raised, to 1, pushed down onto its lip</param>
    public static void Paint(SKCanvas canvas, SKRect room, PanelStyle style, float press = 0)
    {
        var radius = Math.Min(style.Radius, Math.Min(room.Width, room.Height) / 2);
        using var paint = new SKPaint { IsAntialias = true };
        if (style.Shadow > 0)
            PaintShadow(canvas, room, radius, style, press, paint);

        var sink = style.Depth * 0.75f * press;
        var body = new SKRect(room.Left, room.Top + sink, room.Right, room.Bottom);
        if (style.Outline > 0)
        {
            paint.Color = style.Ink.ToSk();
            canvas.DrawRoundRect(body, radius, radius, paint);
        }
        body.Inflate(-style.Outline, -style.Outline);
        var inner = Math.Max(radius - style.Outline, 2);
        if (style.Depth > 0)
        {
            paint.Color = style.Lip.ToSk();
            canvas.DrawRoundRect(body, inner, inner, paint);
        }

        var face = new SKRect(body.Left, body.Top, body.Right, body.Bottom - style.Depth + sink);
        PaintFace(canvas, face, inner, style, paint);
        if (style.Stripes is { } stripes)
            PaintStripes(canvas, face, inner, stripes.ToSk());
        if (style.Gloss > 0)
            PaintGloss(canvas, face, inner, style.Gloss);
        if (style.Rim > 0)
            PaintRim(canvas, face, inner, style.Rim);
    }

    private static void PaintShadow(SKCanvas canvas, SKRect room, float radius, PanelStyle style, float press, SKPaint paint)
    {
        paint.Color = style.Ink.Fade(style.Shadow).ToSk();
        paint.MaskFilter = softShadow;
        room.Offset(0, 10 - 5 * press);
        canvas.DrawRoundRect(room, radius, radius, paint);
        paint.MaskFilter = null;
    }

    private static void PaintFace(SKCanvas canvas, SKRect face, float radius, PanelStyle style, SKPaint paint)
    {
        using var shader = style.Rainbow is { } colours
            ? Gradient.Slanted(face, colours)
            : Gradient.Down(face, style.Top, style.Bottom);
        paint.Shader = shader;
        paint.Color = SKColors.White;
        canvas.DrawRoundRect(face, radius, radius, paint);
        paint.Shader = null;
    }

    private static void PaintStripes(SKCanvas canvas, SKRect face, float radius, SKColor colour)
    {
        using var shape = new SKRoundRect(face, radius);
        using var paint = new SKPaint { IsAntialias = true, Color = colour, StrokeWidth = 26 };
        canvas.Save();
        canvas.ClipRoundRect(shape, antialias: true);
        for (var x = face.Left - face.Height; x < face.Right + 30; x += 62)
            canvas.DrawLine(x, face.Bottom + 10, x + face.Height + 20, face.Top - 10, paint);
        canvas.Restore();
    }

    private static void PaintGloss(SKCanvas canvas, SKRect face, float radius, float strength)
    {
        const float inset = 5;
        var height = Math.Min(face.Height * 0.46f, 64);
        var band = new SKRect(face.Left + inset, face.Top + inset, face.Right - inset, face.Top + inset + height);
        var corner = Math.Min(Math.Max(radius - inset, 2), band.Height);
        var low = Math.Min(corner, 18);
        using var shader = Fade(band, strength, strength * 0.3f);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        using var shape = new SKRoundRect();
        shape.SetRectRadii(band, [new(corner, corner), new(corner, corner), new(low, low), new(low, low)]);
        canvas.DrawRoundRect(shape, paint);
    }

    private static void PaintRim(SKCanvas canvas, SKRect face, float radius, float strength)
    {
        using var shader = Fade(face, strength, 60 / 255f * strength);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3, Shader = shader };
        var edge = SKRect.Inflate(face, -1.5f, -1.5f);
        canvas.DrawRoundRect(edge, radius - 1.5f, radius - 1.5f, paint);
    }

    /// <summary>White that grows weaker downwards.</summary>
    private static SKShader Fade(SKRect room, float top, float bottom) => Gradient.Down(room, Colour.White.Fade(top), Colour.White.Fade(bottom));
}

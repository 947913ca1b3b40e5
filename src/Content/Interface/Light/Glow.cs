using SkiaSharp;

namespace Content;

/// <summary>A soft light that fades towards the edges of its rectangle.</summary>
public sealed class Glow(Colour colour) : Painted
{
    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        using var shader = Fade(default, 1, colour, 0.45f);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.Save();
        canvas.Translate(room.MidX, room.MidY);
        canvas.Scale(room.Width / 2, room.Height / 2);
        canvas.DrawCircle(0, 0, 1, paint);
        canvas.Restore();
    }

    /// <param name="between">strength at less than half of the way</param>
    internal static SKShader Fade(SKPoint middle, float radius, Colour colour, float between) => SKShader.CreateRadialGradient(middle, radius,
        [colour.ToSk(), colour.Fade(colour.Alpha * between).ToSk(), colour.Fade(0).ToSk()], [0, 0.43f, 1], SKShaderTileMode.Clamp);
}

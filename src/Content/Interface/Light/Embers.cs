using SkiaSharp;

namespace Content;

/// <summary>The red light of a fire below the screen, and its sparks.</summary>
public sealed class Embers : Painted
{
    private static readonly Colour sparks = 0xFFB04A, fire = 0xD8381A;

    public Embers()
    {
        Rect = new Rect();
        Children.Add(new Sparks(sparks.Fade(0.8f), 44, 12));
    }

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        using var shader = Gradient.Down(room, fire.Fade(0), fire.Fade(0.5f));
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(room, paint);
    }
}

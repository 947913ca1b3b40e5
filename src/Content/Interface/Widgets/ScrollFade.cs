using SkiaSharp;

namespace Content;

/// <summary>Lies over a list and lets it run out into the colour behind it, at each end where there is more.</summary>
public sealed class ScrollFade(Scroll scroll, Colour behind) : Painted, ILateStep
{
    private const float Height = 70, Least = 0.002f;

    private (bool Above, bool Below) more;

    void ILateStep.LateStep()
    {
        var now = (scroll.Position < 1 - Least, scroll.Position > Least);
        if (now == more)
            return;
        more = now;
        Changed();
    }

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        if (more.Above)
            Fade(canvas, room with { Bottom = room.Top + Height }, behind, behind.Fade(0));
        if (more.Below)
            Fade(canvas, room with { Top = room.Bottom - Height }, behind.Fade(0), behind);
    }

    private static void Fade(SKCanvas canvas, SKRect edge, Colour top, Colour bottom)
    {
        using var shader = Gradient.Down(edge, top, bottom);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(edge, paint);
    }
}

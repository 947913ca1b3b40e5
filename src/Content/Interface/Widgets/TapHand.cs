using SkiaSharp;

namespace Content;

/// <summary>The tutorial's finger: it taps where its node is, and a ring runs out from there.</summary>
public sealed class TapHand : Piece, IFrameStep
{
    private const float Beat = 1.1f; // seconds from tap to tap

    private static readonly Vector2 tip = new(0.42f, 0.9f); // of the finger in its picture
    private static readonly Vector3 lifted = new(30, -42, 0);

    private readonly Image finger = Finger();
    private readonly Ring ring = new() { Rect = new Rect(260, 260) };

    public TapHand()
    {
        Rect = new Rect(0, 0);
        Children.Add(ring, finger);
    }

    /// <summary>Its tip lies where it is put.</summary>
    public static Image Finger() => new(Icons.Hand) { Rect = new Rect(190, 190) { Pivot = tip } };

    void IFrameStep.FrameStep()
    {
        var down = MathF.Pow(MathF.Sin((float)(Clock.RealSeconds % Beat / Beat) * MathF.PI), 2);
        finger.Node.LocalPosition = lifted * (1 - down);
        finger.Node.LocalScale = new Vector3(1 - 0.05f * down);
    }

    private sealed class Ring : Film
    {
        private readonly SKPaint paint = new() { IsAntialias = true, Style = SKPaintStyle.Stroke };

        protected override void Paint(SKCanvas canvas, SKRect room)
        {
            var share = (float)((Clock.RealSeconds / Beat + 0.5) % 1);
            paint.StrokeWidth = 14 * (1 - share);
            paint.Color = SKColors.White.WithAlpha((byte)(255 * (1 - share)));
            canvas.DrawCircle(room.MidX, room.MidY, 20 + 96 * share, paint);
        }
    }
}

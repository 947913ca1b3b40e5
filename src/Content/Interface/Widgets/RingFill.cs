using SkiaSharp;

namespace Content;

/// <summary>A ring that fills clockwise from the top: countdowns, loading.</summary>
public sealed class RingFill(string name, Colour colour, Colour track) : IPartialPicture
{
    public static readonly RingFill
        Countdown = new("Rings/Countdown", Colours.Red, Colours.Night),
        Progress = new("Rings/Progress", Colours.Green, Colours.Night),
        Loading = new("Rings/Loading", Colours.White, Colours.White.Fade(0.25f));

    /// <summary>Of its line, as a share of the ring's size.</summary>
    public float Width { get; init; } = 0.12f;

    public string Name { get; } = name;

    public Vector2 Size => new(200);

    public void Draw(SKCanvas canvas, SKRect room) => Draw(canvas, room, 1);

    public void Draw(SKCanvas canvas, SKRect room, float fill)
    {
        var width = room.Width * Width;
        var ring = SKRect.Inflate(room, -width, -width);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        if (track.Alpha >= 1)
            DrawRing(width * 1.5f, Colours.Ink, 1);
        DrawRing(width, track, 1);
        DrawRing(width, colour, fill);

        void DrawRing(float stroke, Colour ink, float share)
        {
            paint.StrokeWidth = stroke;
            paint.Color = ink.ToSk();
            canvas.DrawArc(ring, -90, 360 * share, false, paint);
        }
    }
}

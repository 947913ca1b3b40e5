using SkiaSharp;

namespace Content;

/// <summary>A piece of a long bar. Only the first one is round, at its left end.</summary>
public sealed class TrackPiece(string name, Colour top, Colour bottom, bool isFirst) : IPartialPicture
{
    public string Name { get; } = $"Tracks/{name}";

    public Vector2 Size => Vector2.Zero;

    public void Draw(SKCanvas canvas, SKRect room) => Draw(canvas, room, 1);

    public void Draw(SKCanvas canvas, SKRect room, float fill)
    {
        using var shape = new SKRoundRect();
        var corner = isFirst ? new SKPoint(room.Height / 2, room.Height / 2) : default;
        shape.SetRectRadii(room, [corner, default, default, corner]);
        using var shader = Gradient.Down(room, top, bottom);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.Save();
        canvas.ClipRect(room with { Right = room.Left + room.Width * fill });
        canvas.DrawRoundRect(shape, paint);
        canvas.Restore();
    }
}

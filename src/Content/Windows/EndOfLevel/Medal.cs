using SkiaSharp;

namespace Content;

/// <summary>A picture on a sunny disc with a coloured rim.</summary>
internal sealed class Medal : Piece
{
    private const float Rim = 30, Line = 6, Inset = Rim + Line;

    /// <summary>Corners so large that they meet.</summary>
    private const float Round = 1000;

    public Medal(IPicture picture, Vector2 size, Colour rim)
    {
        Rect = new Rect(470, 470);
        Children.Add(new Drawn((canvas, room) => Draw(canvas, room, rim)), new ClipArea(Round)
        {
            Rect = new Rect(Length.Full - Inset * 2, Length.Full - Inset * 2), Children = { new Image(picture) { Rect = new Rect(size.X, size.Y) { Y = -3 } } },
        });
    }

    private static void Draw(SKCanvas canvas, SKRect room, Colour rim)
    {
        var radius = room.Width / 2;
        using var paint = new SKPaint { IsAntialias = true };
        using var sky = Gradient.Round(new(room.MidX, room.MidY), radius, 0xFFE9B0, 0xF7C27A, 0xE0893F, 0.6f);
        DrawDisc(0, Colours.Ink);
        DrawDisc(Line, rim);
        DrawDisc(Rim, Colours.Ink);
        paint.Shader = sky;
        DrawDisc(Inset, Colours.White);

        void DrawDisc(float inset, Colour colour)
        {
            paint.Color = colour.ToSk();
            canvas.DrawCircle(room.MidX, room.MidY, radius - inset, paint);
        }
    }
}

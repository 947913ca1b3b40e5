using SkiaSharp;

namespace Content;

/// <summary>A picture on a sunny disc with a coloured rim.</summary>
internal sealed class Medal : Piece
{
    private const float Rim = 30, Line = 6;

    public Medal(IPicture picture, Vector2 size, Colour rim)
    {
        Rect = new Rect(470, 470);
        Children.Add(new Drawn((canvas, room) => Draw(canvas, room, rim)), new Image(picture) { Rect = new Rect(size.X, size.Y) { Y = 4 } });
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
        DrawDisc(Rim + Line, Colours.White);

        void DrawDisc(float inset, Colour colour)
        {
            paint.Color = colour.ToSk();
            canvas.DrawCircle(room.MidX, room.MidY, radius - inset, paint);
        }
    }
}

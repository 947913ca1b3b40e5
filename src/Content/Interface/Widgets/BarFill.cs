using SkiaSharp;

namespace Content;

/// <summary>The coloured part of a bar: round at both ends, however little of it there is.</summary>
public sealed class BarFill(string name, Colour top, Colour bottom, bool isGlossy = true) : IPartialPicture
{
    public static readonly BarFill
        Green = new("Bars/Green", Colours.GreenLight, Colours.Green),
        Blue = new("Bars/Blue", Colours.BlueLight, Colours.Blue),
        Yellow = new("Bars/Yellow", Colours.YellowLight, Colours.Yellow),
        Orange = new("Bars/Orange", Colours.YellowLight, Colours.Orange),
        Red = new("Bars/Red", Colours.RedLight, Colours.Red),
        Purple = new("Bars/Purple", Colours.PurpleLight, Colours.Purple),
        Lost = new("Bars/Lost", Colours.White, 0xFFD9C8, isGlossy: false);

    public string Name { get; } = name;

    public Vector2 Size => Vector2.Zero;

    public void Draw(SKCanvas canvas, SKRect room) => Draw(canvas, room, 1);

    public void Draw(SKCanvas canvas, SKRect room, float fill)
    {
        var radius = room.Height / 2;
        using var track = new SKRoundRect(room, radius);
        canvas.ClipRoundRect(track, antialias: true);
        room.Right = room.Left + Math.Max(room.Width * fill, room.Height);
        using var shader = Gradient.Down(room, top, bottom);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawRoundRect(room, radius, radius, paint);
        var gloss = SKRect.Create(room.Left + radius * 0.7f, room.Top + room.Height * 0.16f, room.Width - radius * 1.4f, room.Height * 0.2f);
        if (!isGlossy || gloss.Width < 4)
            return;
        paint.Shader = null;
        paint.Color = SKColors.White.WithAlpha(110);
        canvas.DrawRoundRect(gloss, gloss.Height / 2, gloss.Height / 2, paint);
    }
}

using SkiaSharp;

namespace Content;

/// <summary>One of the cards that upgrades cost, as a picture: whom or what it makes better, over an arrow.</summary>
public sealed class UpgradeCard(string name, CardFrame frame, IPicture figure) : IPicture
{
    private static readonly SKRect well = new(14, -20, 226, 228), standing = new(10, 2, 230, 234), sign = new(84, 240, 156, 312);

    public string Name { get; } = $"UpgradeCards/{name}";

    public Vector2 Size => frame.Size;

    public float Bleed => frame.Bleed;

    public void Draw(SKCanvas canvas, SKRect room)
    {
        canvas.Save();
        canvas.Translate(room.Left, room.Top);
        canvas.Scale(room.Width / Size.X, room.Height / Size.Y);
        frame.Draw(canvas, SKRect.Create(Size.X, Size.Y));
        Icons.ArrowUp.Draw(canvas, sign);
        using var shape = new SKRoundRect(well, 22);
        canvas.ClipRoundRect(shape, antialias: true);
        figure.Draw(canvas, standing);
        canvas.Restore();
    }
}

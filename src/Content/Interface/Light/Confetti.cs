using SkiaSharp;

namespace Content;

/// <summary>Paper that flutters down over its rectangle.</summary>
public sealed class Confetti : Film
{
    private readonly record struct Scrap(float X, float Start, float Speed, float Size);

    private static readonly SKColor[] colours =
        [Colours.Yellow.ToSk(), Colours.Red.ToSk(), Colours.Blue.ToSk(), Colours.Green.ToSk(), Colours.Purple.ToSk(), Colours.Cream.ToSk()];

    private readonly Scrap[] scraps = new Scrap[70];
    private readonly SKPaint paint = new() { IsAntialias = true };

    public Confetti()
    {
        var random = new Random(11);
        for (var i = 0; i < scraps.Length; i++)
            scraps[i] = new Scrap(random.NextSingle(), random.NextSingle(), 0.06f + 0.08f * random.NextSingle(), 9 + 13 * random.NextSingle());
    }

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        for (var i = 0; i < scraps.Length; i++)
        {
            var scrap = scraps[i];
            canvas.Save();
            var x = room.Left + room.Width * scrap.X;
            var fallen = (scrap.Start + Time * scrap.Speed) % 1;
            canvas.Translate(x + 30 * MathF.Sin(Time * 2 + i), room.Top + room.Height * fallen);
            canvas.RotateDegrees(Time * 120 * (i % 2 * 2 - 1) + i * 40);
            canvas.Scale(1, MathF.Cos(Time * 4 + i) * 0.7f + 0.3f);
            paint.Color = colours[i % colours.Length];
            canvas.DrawRoundRect(-scrap.Size / 2, -scrap.Size * 0.8f, scrap.Size, scrap.Size * 1.6f, 3, 3, paint);
            canvas.Restore();
        }
    }
}

using SkiaSharp;

namespace Content;

/// <summary>The way of the campaign, painted on paper: from home over meadows, sand and snow to the enemy.</summary>
internal static class CampaignMap
{
    private const string Trail = "M250 1690 C420 1560 760 1640 800 1450 S420 1290 300 1160 S560 950 760 900 S880 640 620 560 S330 400 540 240";

    private static readonly (string Outline, Colour Light, Colour Dark)[] countries =
    [
        ("M90 1290 C250 1180 520 1330 700 1250 S1010 1330 1000 1530 S900 1840 610 1830 S110 1850 80 1640 S20 1370 90 1290 Z", 0xB9DE6E, 0x8CC44B),
        ("M110 830 C260 700 560 800 760 730 S1020 760 1000 960 S870 1190 640 1180 S190 1250 100 1120 S40 920 110 830 Z", 0xF9D38A, 0xE9B25C),
        ("M160 170 C360 60 700 80 880 170 S1020 470 930 600 S560 690 380 650 S90 590 90 430 S80 230 160 170 Z", 0xF2F8FB, 0xC5DCE8),
    ];

    private static readonly (Icon Icon, float X, float Y, float Size)[] places =
    [
        (Icons.Home, 250, 1690, 190), (Icons.Towers, 800, 1450, 170), (Icons.Chest, 300, 1160, 150), (Icons.Towers, 770, 900, 170),
        (Icons.Flag, 620, 560, 150), (Icons.Skull, 540, 230, 210),
    ];

    private static readonly (float X, float Y, Colour Crown)[] trees =
    [
        (170, 1430, 0x5FA832), (250, 1480, 0x6DB83A), (520, 1740, 0x5FA832), (610, 1710, 0x6DB83A), (900, 1640, 0x5FA832), (480, 1440, 0x6DB83A),
        (180, 900, 0x93A64A), (560, 1080, 0x93A64A), (900, 1080, 0x93A64A), (220, 330, 0x8FC0C6), (290, 390, 0x7FB1B9),
        (800, 300, 0x8FC0C6), (840, 470, 0x7FB1B9),
    ];

    public static void Draw(SKCanvas canvas, SKRect room)
    {
        using var paint = new SKPaint { IsAntialias = true };
        DrawPaper(canvas, room, paint);
        foreach (var (outline, light, dark) in countries)
            DrawCountry(canvas, outline, light, dark, paint);
        DrawTrail(canvas, paint);
        foreach (var (x, y, crown) in trees)
            DrawTree(canvas, x, y, crown, paint);
        foreach (var (icon, x, y, size) in places)
            icon.Draw(canvas, SKRect.Create(x - size / 2, y - size / 2, size, size));
    }

    private static void DrawPaper(SKCanvas canvas, SKRect room, SKPaint paint)
    {
        using var light = Gradient.Round(new(room.MidX, room.MidY), room.Height * 0.62f, 0xFFF1CF, 0xF8DDA6, 0xE0B06B, 0.6f);
        paint.Shader = light;
        canvas.DrawRect(room, paint);
        paint.Shader = null;
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 10;
        paint.Color = Colours.Wood.Fade(0.55f).ToSk();
        canvas.DrawRoundRect(SKRect.Inflate(room, -34, -34), 40, 40, paint);
    }

    private static void DrawCountry(SKCanvas canvas, string outline, Colour light, Colour dark, SKPaint paint)
    {
        using var shape = SKPath.ParseSvgPathData(outline);
        using var shader = Gradient.Down(shape.Bounds, light, dark);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 16;
        paint.Color = Colours.Wood.Fade(0.4f).ToSk();
        canvas.DrawPath(shape, paint);
        paint.Style = SKPaintStyle.Fill;
        paint.Color = SKColors.White;
        paint.Shader = shader;
        canvas.DrawPath(shape, paint);
        paint.Shader = null;
    }

    private static void DrawTrail(SKCanvas canvas, SKPaint paint)
    {
        using var trail = SKPath.ParseSvgPathData(Trail);
        using var dashes = SKPathEffect.CreateDash([34, 30], 0);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.PathEffect = dashes;
        foreach (var (width, colour) in new[] { (26f, Colours.Ink.Fade(0.75f)), (14f, Colours.Cream) })
        {
            paint.StrokeWidth = width;
            paint.Color = colour.ToSk();
            canvas.DrawPath(trail, paint);
        }
        paint.PathEffect = null;
    }

    private static void DrawTree(SKCanvas canvas, float x, float y, Colour crown, SKPaint paint)
    {
        paint.Style = SKPaintStyle.Fill;
        paint.Color = Colours.Ink.Fade(0.18f).ToSk();
        canvas.DrawOval(x, y + 32, 34, 12, paint);
        paint.Color = Colours.WoodDark.ToSk();
        canvas.DrawRect(SKRect.Create(x - 6, y + 8, 12, 26), paint);
        paint.Color = crown.ToSk();
        canvas.DrawCircle(x, y - 8, 32, paint);
        paint.Color = SKColors.White.WithAlpha(60);
        canvas.DrawCircle(x - 9, y - 18, 14, paint);
    }
}

using SkiaSharp;

namespace Content;

/// <summary>
/// The way of the campaign, painted on paper: from home over meadows, sand and snow to the enemy. It leads up a tall sheet, and from left to right on a broad one.
/// </summary>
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

    private const string
        Tree = "M-7 36 V16 C-42 18 -42 -20 -20 -22 C-16 -48 20 -48 22 -22 C44 -18 40 18 7 16 V36 Z",
        Pine = "M0 -50 L26 -10 H15 L34 22 H7 V36 H-7 V22 H-34 L-15 -10 H-26 Z",
        Cactus = "M-9 36 V12 H-18 C-32 12 -32 0 -32 -14 A7 7 0 0 1 -18 -14 V-4 H-9 V-32 A9 9 0 0 1 9 -32 V4 H18 V-8 A7 7 0 0 1 32 -8 C32 8 30 18 18 18 H9 V36 Z",
        Mountain = "M-74 40 L-22 -44 L2 -10 L22 -32 L76 40 Z";

    private static readonly (string Shape, float X, float Y, float Size, Colour Colour)[] plants =
    [
        (Tree, 150, 1420, 1.2f, 0x6DB83A), (Tree, 235, 1465, 1, 0x5FA832), (Tree, 480, 1750, 1.1f, 0x6DB83A), (Tree, 570, 1715, 0.9f, 0x5FA832),
        (Tree, 900, 1660, 1.2f, 0x6DB83A), (Tree, 470, 1420, 1, 0x5FA832), (Mountain, 230, 920, 1.3f, 0xD98E4A), (Cactus, 160, 1070, 1, 0x6FA84A),
        (Cactus, 690, 1110, 1.1f, 0x6FA84A), (Mountain, 880, 1090, 1, 0xD98E4A), (Mountain, 270, 300, 1.4f, 0xA9C3D3), (Pine, 180, 420, 1, 0x5D9AA3),
        (Pine, 250, 460, 1.2f, 0x6FACB4), (Pine, 800, 330, 1.2f, 0x6FACB4), (Pine, 860, 400, 1, 0x5D9AA3),
    ];

    public static void Draw(SKCanvas canvas, SKRect room)
    {
        using var paint = new SKPaint { IsAntialias = true };
        DrawPaper(canvas, room, paint);
        var (size, isBroad) = (View.Column, room.Width > room.Height);
        canvas.Save();
        canvas.Translate(room.MidX, room.MidY);
        canvas.Scale(isBroad ? MathF.Min(room.Width / size.Y, room.Height / size.X) : MathF.Min(room.Width / size.X, room.Height / size.Y));
        canvas.RotateDegrees(isBroad ? 90 : 0);
        canvas.Translate(-size.X / 2, -size.Y / 2);
        foreach (var (outline, light, dark) in countries)
            DrawCountry(canvas, outline, light, dark, paint);
        DrawTrail(canvas, paint);
        foreach (var (shape, x, y, scale, colour) in plants)
        {
            GoTo(x, y);
            canvas.Scale(scale);
            using var outline = SKPath.ParseSvgPathData(shape);
            Outlined.Draw(canvas, outline, Colours.Ink.Fade(0.7f), colour);
            canvas.Restore();
        }
        foreach (var (icon, x, y, side) in places)
        {
            GoTo(x, y);
            icon.Draw(canvas, SKRect.Create(-side / 2, -side / 2, side, side));
            canvas.Restore();
        }
        canvas.Restore();

        // What stands on the map stands upright.
        void GoTo(float x, float y)
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(isBroad ? -90 : 0);
        }
    }

    private static void DrawPaper(SKCanvas canvas, SKRect room, SKPaint paint)
    {
        using var light = Gradient.Round(new(room.MidX, room.MidY), MathF.Max(room.Width, room.Height) * 0.62f, 0xFFF1CF, 0xF8DDA6, 0xE0B06B, 0.6f);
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
}

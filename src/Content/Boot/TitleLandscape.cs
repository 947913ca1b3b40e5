using SkiaSharp;

namespace Content;

/// <summary>A bright morning over green hills, painted flat.</summary>
internal static class TitleLandscape
{
    private const int Beams = 16;
    private const float CloudHeight = 0.44f; // share of the width

    /// <summary>Room on both sides of the way in which the squad and its base stand.</summary>
    private const float Stage = 620;

    private static readonly Vector2 sun = new(0, 850); // all places count from the middle of the lower edge
    private static readonly Colour rays = new(1, 0.97f, 0.78f, 0.55f), shine = new(1, 0.98f, 0.84f, 0.9f);
    private static readonly SKSize raysSize = new(2500, 2500), shineSize = new(1500, 1500);

    /// <summary>Width, place, seconds of one swing, and where in it they begin. The last ones are seen in wide windows.</summary>
    private static readonly (float Width, Vector2 At, float Seconds, float Phase)[] clouds =
    [
        (360, new(-330, 1430), 9, 0), (300, new(400, 1520), 7, 0.4f), (240, new(250, 1090), 11, 0.7f), (230, new(-420, 1050), 8, 0.2f),
        (420, new(-1010, 1620), 10, 0.3f), (330, new(-1360, 1210), 8, 0.6f), (380, new(1020, 1290), 9, 0.1f), (300, new(1430, 1650), 11, 0.5f),
    ];

    public static Node Sky()
    {
        var sky = new Drawn(DrawSky)
        {
            Name = "Sky",
            CatchesPresses = true,
            Children =
            {
                new Rays(rays, Beams) { Rect = At(sun, raysSize), Components = { Endless.Spin(90) } },
                new Glow(shine) { Rect = At(sun, shineSize) },
            },
        };
        foreach (var (width, at, seconds, phase) in clouds)
        {
            sky.Children.Add(new Drawn(DrawCloud)
            {
                Name = "Cloud", Rect = At(at, new SKSize(width, width * CloudHeight)), Components = { Endless.Bob(9, seconds, phase) },
            });
        }
        return sky;
    }

    public static Node Hills() => new Drawn(DrawHills) { Name = "Hills" };

    /// <summary>Sky and hills in the moment before anything moves.</summary>
    public static void DrawStill(SKCanvas canvas, SKRect screen)
    {
        DrawSky(canvas, screen);
        Rays.Draw(canvas, Around(sun, raysSize), rays, Beams);
        Glow.Draw(canvas, Around(sun, shineSize), shine);
        foreach (var cloud in clouds)
            DrawCloud(canvas, Around(cloud.At, new SKSize(cloud.Width, cloud.Width * CloudHeight)));
        DrawHills(canvas, screen);

        SKRect Around(Vector2 at, SKSize size) =>
            SKRect.Create(screen.MidX + at.X - size.Width / 2, screen.Bottom - at.Y - size.Height / 2, size.Width, size.Height);
    }

    private static void DrawSky(SKCanvas canvas, SKRect room)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, room.Top), new(0, room.Top + room.Height * 0.62f),
            [Hex(0x1F7BE8), Hex(0x55B7FF), Hex(0xBDE9FF), Hex(0xFFF3CF)], [0, 0.4f, 0.78f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(room, paint);
    }

    private static Rect At(Vector2 place, SKSize size) => new(size.Width, size.Height) { At = Spot.Bottom, Own = Spot.Centre, X = place.X, Y = place.Y };

    private static void DrawCloud(SKCanvas canvas, SKRect room)
    {
        using var shader = Gradient.Down(SKRect.Create(100, 44), Colours.White, 0xCFEAFB);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        var unit = room.Width / 100;
        canvas.Save();
        canvas.Translate(room.Left, room.Top);
        canvas.Scale(unit);
        canvas.DrawRoundRect(2, 24, 96, 20, 10, 10, paint);
        canvas.DrawCircle(30, 24, 16, paint);
        canvas.DrawCircle(54, 20, 20, paint);
        canvas.DrawCircle(76, 27, 13, paint);
        canvas.Restore();
    }

    private static void DrawHills(SKCanvas canvas, SKRect room)
    {
        canvas.Save();
        canvas.Translate(room.MidX - View.Column.X / 2, room.Bottom - View.Column.Y);
        Fill(canvas, "M-1900 1130 C-1500 930 -1150 990 -900 1070 C-650 960 -200 1220 -20 1100 C160 960 330 1000 470 1060 C640 960 860 930 1100 1050 "
            + "C1280 1140 1500 950 1760 1030 C2000 940 2500 920 2980 1090 V1500 H-1900 Z", 1000, 1300, 0xA6E3B4, 0x63BE72);
        Fill(canvas, "M-1900 1170 C-1300 1020 -500 1390 -20 1210 C260 1100 820 1100 1100 1210 C1560 1390 2200 1030 2980 1180 V1600 H-1900 Z",
            1100, 1400, 0xA6E564, 0x58B63E);
        Plant(canvas, 17, 1330, 1400, 0.55f);
        Fill(canvas, "M-1900 1440 C-1200 1300 -500 1560 -20 1340 C220 1230 420 1200 540 1200 C660 1200 860 1230 1100 1340 C1560 1550 2200 1290 2980 1430 "
            + "V1940 H-1900 Z", 1200, 1920, 0x92DE42, 0x43A336);
        Fill(canvas, "M466 1202 C500 1195 580 1195 614 1202 C640 1330 800 1560 940 1940 H140 C280 1560 440 1330 466 1202 Z", 1200, 1920, 0xC98A4B, 0xA8672F);
        Fill(canvas, "M476 1206 C505 1200 575 1200 604 1206 C628 1330 780 1560 912 1940 H168 C300 1560 452 1330 476 1206 Z", 1200, 1920, 0xF8DFA6, 0xE0AB69);
        Strew(canvas, room.Width);
        Plant(canvas, 4, 1500, 1980, 1.25f);
        canvas.Restore();
    }

    /// <summary>Groves to the left and right of the stage, the nearest last.</summary>
    private static void Plant(SKCanvas canvas, int seed, float far, float near, float size)
    {
        const int Count = 56;
        const float Reach = 2300;
        var random = new Random(seed);
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < Count; i++)
        {
            var aside = (i % 2 * 2 - 1) * float.Lerp(Stage, Reach, random.NextSingle());
            var nearness = (i + random.NextSingle()) / Count;
            canvas.Save();
            canvas.Translate(View.Column.X / 2 + aside, float.Lerp(far, near, nearness));
            canvas.Scale(size * float.Lerp(0.8f, 1.5f, nearness));
            if (random.Next(3) == 0)
                DrawPine(canvas, paint);
            else
                DrawTree(canvas, paint);
            canvas.Restore();
        }
    }

    private static void DrawTree(SKCanvas canvas, SKPaint paint)
    {
        Dot(canvas, paint, Colours.Shade.Fade(0.22f), 14, 2, 60);
        paint.Color = Hex(0x9A6238);
        canvas.DrawRoundRect(-9, -50, 18, 54, 6, 6, paint);
        foreach (var (colour, lift, shrink) in new (Colour, float, float)[] { (0x3E9A35, 0, 1), (0x5DBB3C, 7, 0.86f), (0x8CDB4E, 17, 0.6f) })
        {
            paint.Color = colour.ToSk();
            canvas.DrawCircle(-30 - lift * 0.3f, -74 - lift, 38 * shrink, paint);
            canvas.DrawCircle(30 - lift * 0.5f, -72 - lift, 36 * shrink, paint);
            canvas.DrawCircle(-lift * 0.4f, -112 - lift, 46 * shrink, paint);
        }
    }

    private static void DrawPine(SKCanvas canvas, SKPaint paint)
    {
        Dot(canvas, paint, Colours.Shade.Fade(0.22f), 12, 2, 50);
        paint.Color = Hex(0x8A5632);
        canvas.DrawRoundRect(-8, -34, 16, 38, 5, 5, paint);
        using var skirt = SKPath.ParseSvgPathData("M0 -74 C10 -44 34 -18 50 -6 C30 8 -30 8 -50 -6 C-34 -18 -10 -44 0 -74 Z");
        for (var i = 0; i < 3; i++)
        {
            canvas.Save();
            canvas.Translate(0, -26 - i * 40);
            canvas.Scale(1 - i * 0.2f);
            paint.Color = Hex(i == 0 ? 0x2F8457u : i == 1 ? 0x3B9A60u : 0x51B46Bu);
            canvas.DrawPath(skirt, paint);
            canvas.Restore();
        }
    }

    /// <summary>With the light edge that all ground has here.</summary>
    private static void Fill(SKCanvas canvas, string shape, float top, float bottom, Colour upper, Colour lower)
    {
        using var path = SKPath.ParseSvgPathData(shape);
        using var shader = Gradient.Down(new SKRect(0, top, 0, bottom), upper, lower);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(path, paint);
        using var edge = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 8, Color = Colour.Lerp(upper, Colours.White, 0.4f).ToSk(),
        };
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
        canvas.DrawPath(path, edge);
        canvas.Restore();
    }

    /// <summary>Grass and flowers beside the way, pebbles on it; the nearer, the larger.</summary>
    private static void Strew(SKCanvas canvas, float width)
    {
        var random = new Random(5);
        var count = (int)(150 * width / View.Column.X);
        using var paint = new SKPaint { IsAntialias = true };
        using var tuft = SKPath.ParseSvgPathData("M-9 0 L-13 -17 L-4 -4 L0 -24 L4 -4 L13 -17 L9 0 Z");
        for (var i = 0; i < count; i++)
        {
            var near = i / (float)count;
            var (x, y) = (View.Column.X / 2 + (random.NextSingle() - 0.5f) * width, 1290 + 640 * near);
            var fromWay = MathF.Abs(x - 540) - (95 + 340 * near);
            canvas.Save();
            canvas.Translate(x, y);
            canvas.Scale(0.5f + near);
            if (fromWay < -70)
                Dot(canvas, paint, 0xC99358, 0, 0, 5 + 4 * random.NextSingle());
            else if (fromWay > 10 && i % 3 > 0)
            {
                paint.Color = Hex(i % 3 == 1 ? 0x66C42Fu : 0xB4F060u);
                canvas.DrawPath(tuft, paint);
            }
            else if (fromWay > 10)
                DrawFlower(canvas, paint, i % 2 == 0 ? Colours.White : 0xFF8FB8);
            canvas.Restore();
        }
    }

    private static void DrawFlower(SKCanvas canvas, SKPaint paint, Colour petals)
    {
        for (var petal = 0; petal < 5; petal++)
        {
            var (sine, cosine) = MathF.SinCos(petal * MathF.Tau / 5);
            Dot(canvas, paint, petals, sine * 8, cosine * 5, 6);
        }
        Dot(canvas, paint, Colours.Gold, 0, 0, 5);
    }

    private static void Dot(SKCanvas canvas, SKPaint paint, Colour colour, float x, float y, float radius)
    {
        paint.Color = colour.ToSk();
        canvas.DrawOval(x, y, radius, radius * 0.7f, paint);
    }

    private static SKColor Hex(uint colour) => ((Colour)colour).ToSk();
}

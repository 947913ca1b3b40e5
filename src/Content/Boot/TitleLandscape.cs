using SkiaSharp;

namespace Content;

/// <summary>A bright morning over green hills, painted flat.</summary>
internal static class TitleLandscape
{
    private const int Beams = 16;
    private const float CloudHeight = 0.44f; // share of the width

    private static readonly Vector2 sun = new(0, -110); // from the middle of the screen
    private static readonly Colour rays = new(1, 0.97f, 0.78f, 0.55f), shine = new(1, 0.98f, 0.84f, 0.9f);
    private static readonly SKSize raysSize = new(2500, 2500), shineSize = new(1500, 1500);

    /// <summary>Width, place from the middle of the screen, seconds of one swing, and where in it they begin.</summary>
    private static readonly (float Width, Vector2 At, float Seconds, float Phase)[] clouds =
        [(360, new(-330, 470), 9, 0), (300, new(400, 560), 7, 0.4f), (240, new(250, 130), 11, 0.7f), (230, new(-420, 90), 8, 0.2f)];

    public static Node Sky() => new Drawn(DrawSky)
    {
        Name = "Sky",
        CatchesPresses = true,
        Children =
        {
            new Rays(rays, Beams) { Rect = new Rect(raysSize.Width, raysSize.Height) { X = sun.X, Y = sun.Y }, Components = { new Spinning(90) } },
            new Glow(shine) { Rect = new Rect(shineSize.Width, shineSize.Height) { X = sun.X, Y = sun.Y } },
            Cloud(0), Cloud(1), Cloud(2), Cloud(3),
        },
    };

    public static Node Hills() => new Drawn(DrawHills) { Name = "Hills" };

    /// <summary>Sky and hills in the moment before anything moves, on a canvas of the screen's units.</summary>
    public static void DrawStill(SKCanvas canvas)
    {
        var screen = SKRect.Create(View.CanvasSize.X, View.CanvasSize.Y);
        DrawSky(canvas, screen);
        Rays.Draw(canvas, Around(sun, raysSize), rays, Beams);
        Glow.Draw(canvas, Around(sun, shineSize), shine);
        foreach (var cloud in clouds)
            DrawCloud(canvas, Around(cloud.At, new SKSize(cloud.Width, cloud.Width * CloudHeight)));
        DrawHills(canvas, screen);

        SKRect Around(Vector2 at, SKSize size) =>
            SKRect.Create(screen.MidX + at.X - size.Width / 2, screen.MidY - at.Y - size.Height / 2, size.Width, size.Height);
    }

    private static void DrawSky(SKCanvas canvas, SKRect room)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, room.Top), new(0, room.Top + room.Height * 0.62f),
            [Hex(0x1F7BE8), Hex(0x55B7FF), Hex(0xBDE9FF), Hex(0xFFF3CF)], [0, 0.4f, 0.78f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(room, paint);
    }

    private static Drawn Cloud(int number)
    {
        var (width, at, seconds, phase) = clouds[number];
        return new(DrawCloud)
        {
            Name = "Cloud",
            Rect = new Rect(width, width * CloudHeight) { X = at.X, Y = at.Y },
            Components = { new Bobbing(9, seconds, phase) },
        };
    }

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
        canvas.Translate(room.Left, room.Top);
        Fill(canvas, "M-20 1100 C160 960 330 1000 470 1060 C640 960 860 930 1100 1050 V1500 H-20 Z", 1000, 1300, 0xA6E3B4, 0x63BE72);
        Fill(canvas, "M-20 1210 C260 1100 820 1100 1100 1210 V1600 H-20 Z", 1100, 1400, 0xA6E564, 0x58B63E);
        Fill(canvas, "M-20 1340 C220 1230 420 1200 540 1200 C660 1200 860 1230 1100 1340 V1940 H-20 Z", 1200, 1920, 0x92DE42, 0x43A336);
        Fill(canvas, "M466 1202 C500 1195 580 1195 614 1202 C640 1330 800 1560 940 1940 H140 C280 1560 440 1330 466 1202 Z", 1200, 1920, 0xC98A4B, 0xA8672F);
        Fill(canvas, "M476 1206 C505 1200 575 1200 604 1206 C628 1330 780 1560 912 1940 H168 C300 1560 452 1330 476 1206 Z", 1200, 1920, 0xF8DFA6, 0xE0AB69);
        Strew(canvas);
        canvas.Restore();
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
    private static void Strew(SKCanvas canvas)
    {
        var random = new Random(5);
        using var paint = new SKPaint { IsAntialias = true };
        using var tuft = SKPath.ParseSvgPathData("M-9 0 L-13 -17 L-4 -4 L0 -24 L4 -4 L13 -17 L9 0 Z");
        for (var i = 0; i < 150; i++)
        {
            var near = i / 150f;
            var (x, y) = (random.NextSingle() * 1080, 1290 + 640 * near);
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

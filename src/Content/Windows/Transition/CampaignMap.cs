using SkiaSharp;

namespace Content;

/// <summary>
/// The way of the campaign, painted on paper: from home over meadows, sand and snow to the enemy.
/// It leads up a tall sheet, and from left to right on a broad one.
/// </summary>
internal static class CampaignMap
{
    private const string
        Tree = "M-7 36 V16 C-42 18 -42 -20 -20 -22 C-16 -48 20 -48 22 -22 C44 -18 40 18 7 16 V36 Z",
        Pine = "M0 -50 L26 -10 H15 L34 22 H7 V36 H-7 V22 H-34 L-15 -10 H-26 Z",
        Cactus = "M-9 36 V12 H-18 C-32 12 -32 0 -32 -14 A7 7 0 0 1 -18 -14 V-4 H-9 V-32 A9 9 0 0 1 9 -32 V4 H18 V-8 A7 7 0 0 1 32 -8 C32 8 30 18 18 18 H9 V36 Z",
        Mountain = "M-74 36 L-22 -48 L2 -14 L22 -36 L76 36 Z", Wave = "M-30 0 Q-15 -14 0 0 Q15 14 30 0";

    /// <summary>
    /// Canvas units: how high the land stands above the sea, how broad its beach is, and what its trees keep free around the trail and the places on it.
    /// </summary>
    private const float Height = 20, Beach = 34, TrailRoom = 78, PlaceRoom = 130, BetweenPlants = 106, Crown = 45, Border = 36;

    private const int Stations = 60;

    private static readonly SKPath trail = SKPath.ParseSvgPathData(
        "M250 1690 C420 1560 760 1640 800 1450 S420 1290 300 1160 S560 950 760 900 S880 640 620 560 S330 400 540 240");

    private static readonly Country[] countries =
    [
        new("M90 1290 C250 1180 520 1330 700 1250 S1010 1330 1000 1530 S900 1840 610 1830 S110 1850 80 1640 S20 1370 90 1290 Z",
            0xB9DE6E, 0x8CC44B, 0x5F8A33, new(Tree, 1.15f, 0x6DB83A), new(Tree, 0.95f, 0x58A02E), new(Tree, 1.05f, 0x7CC447), new(Pine, 1, 0x4A9150)),
        new("M110 830 C260 700 560 800 760 730 S1020 760 1000 960 S870 1190 640 1180 S190 1250 100 1120 S40 920 110 830 Z",
            0xF9D38A, 0xEBB864, 0xB0793B, new(Cactus, 1, 0x6FA84A), new(Mountain, 0.8f, 0xD98E4A), new(Cactus, 0.85f, 0x5F9A44)),
        new("M160 170 C360 60 700 80 880 170 S1020 470 930 600 S560 690 380 650 S90 590 90 430 S80 230 160 170 Z",
            0xF6FBFD, 0xD2E6F0, 0x8FAFC4, new(Pine, 1.15f, 0x6FACB4), new(Mountain, 0.85f, 0xA9C3D3), new(Pine, 0.95f, 0x5D9AA3)),
    ];

    private static readonly (Icon Icon, float X, float Y, float Size)[] places =
    [
        (Icons.Home, 250, 1690, 190), (Icons.Towers, 800, 1450, 170), (Icons.Chest, 300, 1160, 150), (Icons.Towers, 770, 900, 170),
        (Icons.Flag, 620, 560, 150), (Icons.Skull, 540, 230, 210),
    ];

    public static void Draw(SKCanvas canvas, SKRect room)
    {
        using var paint = new SKPaint { IsAntialias = true };
        DrawSea(canvas, room, paint);
        var size = View.Column;
        var isBroad = room.Width > room.Height;
        canvas.Save();
        canvas.Translate(room.MidX, room.MidY);
        canvas.Scale(isBroad ? MathF.Min(room.Width / size.Y, room.Height / size.X) : MathF.Min(room.Width / size.X, room.Height / size.Y));
        canvas.RotateDegrees(isBroad ? 90 : 0);
        canvas.Translate(-size.X / 2, -size.Y / 2);
        foreach (var (width, colour) in (ReadOnlySpan<(float, Colour)>)[(Beach * 2 + 36, Colours.White.Fade(0.4f)), (Beach * 2, 0xF7E2AE)])
        {
            foreach (var country in countries)
                Stroke(canvas, country.Outline, width, colour, paint);
        }
        foreach (var country in countries)
            DrawCountry(canvas, country, isBroad ? new(Height, 0) : new(0, Height), paint);
        DrawTrail(canvas, paint);
        foreach (var (plant, at) in countries.SelectMany(static country => country.Plants).OrderBy(plant => isBroad ? plant.At.X : plant.At.Y))
        {
            GoTo(at.X, at.Y, plant.Size);
            Outlined.Draw(canvas, plant.Shape, Colours.Ink.Fade(0.7f), plant.Colour);
            canvas.Restore();
        }
        foreach (var (icon, x, y, side) in places)
        {
            GoTo(x, y, side / 100);
            icon.Draw(canvas, SKRect.Create(-50, -50, 100, 100));
            canvas.Restore();
        }
        canvas.Restore();
        DrawFrame(canvas, room, paint);

        // What stands on the map stands upright, and on a little shade.
        void GoTo(float x, float y, float scale)
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(isBroad ? -90 : 0);
            canvas.Scale(scale);
            paint.Style = SKPaintStyle.Fill;
            paint.Color = Colours.Shade.Fade(0.2f).ToSk();
            canvas.DrawOval(0, 42, 46, 13, paint);
        }
    }

    private static void DrawSea(SKCanvas canvas, SKRect room, SKPaint paint)
    {
        var sea = SKRect.Inflate(room, -Border, -Border);
        using var light = Gradient.Round(new(room.MidX, room.MidY), MathF.Max(room.Width, room.Height) * 0.62f, 0xBFEBE6, 0x93D6DC, 0x5FB2C8, 0.6f);
        paint.Shader = light;
        canvas.DrawRect(room, paint);
        paint.Shader = null;
        using var wave = SKPath.ParseSvgPathData(Wave);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeWidth = 9;
        paint.Color = Colours.White.Fade(0.45f).ToSk();
        for (var row = 0; row * 150 < sea.Height - 120; row++)
        {
            for (var x = sea.Left + 90 + row % 2 * 130; x < sea.Right - 60; x += 260)
            {
                canvas.Save();
                canvas.Translate(x, sea.Top + 80 + row * 150);
                canvas.DrawPath(wave, paint);
                canvas.Restore();
            }
        }
    }

    /// <summary>What the paper leaves free at its edges.</summary>
    private static void DrawFrame(SKCanvas canvas, SKRect room, SKPaint paint)
    {
        using var sheet = new SKRoundRect(room);
        using var sea = new SKRoundRect(SKRect.Inflate(room, -Border, -Border), 44);
        paint.Style = SKPaintStyle.Fill;
        paint.Color = Colours.Cream.ToSk();
        canvas.DrawRoundRectDifference(sheet, sea, paint);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 10;
        paint.Color = Colours.Wood.ToSk();
        canvas.DrawRoundRect(sea, paint);
    }

    private static void Stroke(SKCanvas canvas, SKPath shape, float width, Colour colour, SKPaint paint)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeJoin = SKStrokeJoin.Round;
        paint.StrokeWidth = width;
        paint.Color = colour.ToSk();
        canvas.DrawPath(shape, paint);
    }

    private static void DrawCountry(SKCanvas canvas, Country country, Vector2 down, SKPaint paint)
    {
        canvas.Save();
        canvas.Translate(down.X, down.Y);
        Stroke(canvas, country.Outline, 10, country.Cliff, paint);
        paint.Style = SKPaintStyle.Fill;
        canvas.DrawPath(country.Outline, paint);
        canvas.Restore();
        using var ground = Gradient.Down(country.Outline.Bounds, country.Light, country.Dark);
        paint.Color = SKColors.White;
        paint.Shader = ground;
        canvas.DrawPath(country.Outline, paint);
        paint.Shader = null;
        Stroke(canvas, country.Outline, 8, country.Light, paint);
    }

    private static void DrawTrail(SKCanvas canvas, SKPaint paint)
    {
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

    /// <summary>A tree or whatever else stands there, drawn in about a hundred units.</summary>
    private sealed class Plant(string shape, float size, Colour colour)
    {
        public SKPath Shape { get; } = SKPath.ParseSvgPathData(shape);
        public float Size => size;
        public Colour Colour => colour;
    }

    /// <summary>Everything that grows there leaves room for the trail.</summary>
    private sealed class Country(string outline, Colour light, Colour dark, Colour cliff, params Plant[] kinds)
    {
        public SKPath Outline { get; } = SKPath.ParseSvgPathData(outline);
        public Colour Light => light;
        public Colour Dark => dark;
        public Colour Cliff => cliff;
        public List<(Plant Plant, Vector2 At)> Plants => field ??= Grow();

        private List<(Plant, Vector2)> Grow()
        {
            using var way = new SKPathMeasure(trail);
            var stations = Enumerable.Range(0, Stations + 1).Select(i => way.GetPosition(way.Length * i / Stations)).ToList();
            var all = new List<(Plant, Vector2)>();
            var bounds = Outline.Bounds;
            var number = 0;
            for (var y = bounds.Top; y < bounds.Bottom; y += BetweenPlants)
            {
                for (var x = bounds.Left; x < bounds.Right; x += BetweenPlants)
                {
                    number++;
                    var at = new Vector2(x + number * 37 % 60, y + number * 53 % 50);
                    if (IsInland(at) && stations.TrueForAll(station => Vector2.Distance(new(station.X, station.Y), at) > TrailRoom)
                        && Array.TrueForAll(places, place => Vector2.Distance(new(place.X, place.Y), at) > PlaceRoom))
                        all.Add((kinds[number * 7 / 3 % kinds.Length], at));
                }
            }
            return all;
        }

        private bool IsInland(Vector2 at) => Outline.Contains(at.X - Crown, at.Y) && Outline.Contains(at.X + Crown, at.Y)
            && Outline.Contains(at.X, at.Y - Crown) && Outline.Contains(at.X, at.Y + Crown);
    }
}

using SkiaSharp;

namespace Content;

/// <summary>The first thing that a player sees: the squad before its base, under the game's name, while the game is loaded.</summary>
public static class Title
{
    private const float LogoWidth = 1000, LogoTop = 130, BarWidth = 640;

    /// <summary>Of the first picture, which is shown for less than a second and must not be late.</summary>
    private const float MostPixels = 1_500_000;

    public static readonly SceneRecipe Scene = new("Boot", 0, static () => [new("Boot") { Components = { new SplashScreenController(), new LevelAhead() } }]);

    public static readonly Template<SplashScreen> Splash = new(SplashScreenController.SPLASH_SCREEN_PATH, static () =>
    {
        var logo = new Image(Logo.Shown)
        {
            Rect = new Rect(LogoWidth, LogoWidth * Logo.Shown.Size.Y / Logo.Shown.Size.X) { At = Spot.Top, Y = -LogoTop },
            Components = { Endless.Bob(7, 3.4f) },
        };
        var bar = new Bar(BarFill.Yellow, 0) { Rect = new Rect(BarWidth, 44) { At = Spot.Bottom, Y = 120 } };
        var percent = new Label("", Lettering.Number.At(44)) // or what went wrong
        {
            Wraps = true, Align = Spot.Bottom, Rect = new Rect(Length.Full - 120, 400) { At = Spot.Bottom, Y = 172 },
        };
        var group = new Group
        {
            Rect = new Rect(),
            Children =
            {
                TitleLandscape.Sky(),
                TitleLandscape.Hills(),
                new Node("Cast") { Rect = new Rect(), Components = { new TitleCast() } },
                logo,
                new Sparks(Colours.White, 9, 26) { Rect = new Rect(LogoWidth - 80, 400) { At = Spot.Top, Y = -190 } },
                bar,
                percent,
            },
        };
        var canvas = new Canvas { Order = int.MaxValue - 2, Name = "Canvas", Children = { group } };
        var pointers = new Pointers();
        var splash = new SplashScreen
        {
            canvas = canvas, group = group, progressImage = bar.Image, progressText = percent, eventSystem = pointers, logoImage = logo,
        };
        return new Node { Components = { splash }, Children = { canvas, new Node("Input") { Components = { pointers } } } };
    });

    /// <summary>
    /// The title before anything moves on it, for the moment in which there is a window and no game yet. Needs nothing else of the content.
    /// </summary>
    /// <param name="window">its size in pixels; the picture has as many, or is a smaller one of that shape</param>
    public static SKBitmap Still(Vector2 window)
    {
        var size = window * MathF.Min(1, MathF.Sqrt(MostPixels / (window.X * window.Y)));
        var screen = View.CanvasFor(window);
        var picture = new SKBitmap(new SKImageInfo((int)size.X, (int)size.Y, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Scale(size.X / screen.X);
        TitleLandscape.DrawStill(canvas, SKRect.Create(screen.X, screen.Y));
        var height = LogoWidth * Logo.Shown.Size.Y / Logo.Shown.Size.X;
        Logo.Shown.Draw(canvas, SKRect.Create((screen.X - LogoWidth) / 2, LogoTop, LogoWidth, height));
        return picture;
    }
}

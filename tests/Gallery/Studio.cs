using SkiaSharp;

namespace Gallery;

/// <summary>Takes pictures of exhibits at any moment of their time, without waiting for it.</summary>
internal sealed class Studio(Vector2 size) : IDisposable
{
    private const float FrameSeconds = 1 / 50f;

    private static readonly TextStyle lettering = new(64, Colour.White) { Outline = 10 };

    private readonly WindowedGame game = new("Gallery", size);
    private Label? caption;
    private bool isTall;

    public void Face(Exhibit exhibit)
    {
        exhibit.Start(new AppOptions { Seed = 1, Draw = static () => { } });
        caption = null;
        isTall = exhibit.IsTall;
    }

    public void Wait(float seconds)
    {
        for (var frames = MathF.Round(seconds / FrameSeconds); frames > 0; frames--)
            App.Frame(FrameSeconds);
        while (Scenes.Find<Land>() is { IsWhole: false })
            App.Frame(0); // its far parts are made in the background
    }

    public SKBitmap Shoot()
    {
        game.Draw(); // the interface is only sharp where it was seen at rest before
        game.Draw();
        return game.TakePicture();
    }

    /// <summary>With words on its lower edge.</summary>
    public SKBitmap Shoot(string words)
    {
        if (caption is null)
        {
            var bottom = isTall ? 0 : (View.CanvasSize.Y - View.CanvasSize.X) / 2;
            caption = new Label(words, lettering) { Align = Spot.Bottom, Rect = new Rect(Length.Full - 40, 100) { At = Spot.Bottom, Y = bottom } };
            Scenes.Active.Add(new Canvas { Order = int.MaxValue, Children = { caption } });
        }
        caption.Text = words;
        return Shoot();
    }

    public void Dispose() => game.Dispose();
}

using Desktop;
using SkiaSharp;

namespace Gallery;

/// <summary>Takes pictures of exhibits at any moment of their time, without waiting for it.</summary>
internal sealed class Photographer(Vector2 size) : IDisposable
{
    private const float FrameSeconds = 1 / 50f;

    private readonly WindowedGame game = new("Gallery", size);

    public void Face(Exhibit exhibit) => App.Start(new AppOptions { Seed = 1, Draw = static () => { } }, exhibit.Scene);

    public void Wait(float seconds)
    {
        for (var left = seconds; left > 0; left -= FrameSeconds)
            App.Frame(FrameSeconds);
    }

    public SKBitmap Shoot() => game.TakePicture();

    public void Dispose() => game.Dispose();
}

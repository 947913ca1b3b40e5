namespace Engine;

/// <summary>
/// The upright picture of the game: 9:16, as large as fits, in the middle of whatever window there is. "The screen" always means this.
/// Three measures: pixels of the view and canvas units, both from its lower left corner, y up; and the window's own points, y down.
/// </summary>
public static class View
{
    public static readonly Vector2 CanvasSize = new(1080, 1920);

    /// <summary>In whole pixels.</summary>
    public static Vector2 Size { get; private set; } = CanvasSize;

    /// <summary>The view's lower left corner in the window, from the window's lower left corner, in pixels.</summary>
    public static Vector2 Corner { get; private set; }

    /// <summary>The size or place is another one.</summary>
    public static event Action? Changed;

    /// <summary>The window has this size in pixels now.</summary>
    public static void Fit(int width, int height)
    {
        var window = Vector2.Max(new Vector2(width, height), Vector2.One);
        var scale = MathF.Min(window.X / CanvasSize.X, window.Y / CanvasSize.Y);
        var size = Vector2.Max(Round(CanvasSize * scale), Vector2.One);
        var corner = Floor((window - size) / 2);
        if (size == Size && corner == Corner)
            return;
        (Size, Corner) = (size, corner);
        Changed?.Invoke();
    }

    public static Vector2 ToCanvas(Vector2 pixel) => pixel * CanvasSize / Size;

    /// <summary>From a pixel of the window, y down, to canvas units. Points on the bars lie outside the canvas.</summary>
    public static Vector2 FromWindow(Vector2 pixel, float windowHeight) => ToCanvas(new Vector2(pixel.X, windowHeight - pixel.Y) - Corner);

    private static Vector2 Round(Vector2 of) => new(MathF.Round(of.X), MathF.Round(of.Y));
    private static Vector2 Floor(Vector2 of) => new(MathF.Floor(of.X), MathF.Floor(of.Y));
}

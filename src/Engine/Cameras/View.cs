namespace Engine;

/// <summary>
/// The game's picture, which fills its window whatever shape that has. "The screen" always means this.
/// Three measures: pixels and canvas units, both from the lower left corner, y up; and the window's own points, y down.
/// </summary>
public static class View
{
    /// <summary>
    /// The upright room for which windows and menus are laid out, in canvas units. As large as it fits, it stands in the middle of the screen.
    /// </summary>
    public static readonly Vector2 Column = new(1080, 1920);

    static View() => App.AtReset(static () => (Changed, ReadsFromRight) = (null, false));

    /// <summary>The whole screen in canvas units: as high as the column in a broad window, as wide as it in a tall one.</summary>
    public static Vector2 CanvasSize { get; private set; } = Column;

    /// <summary>In pixels.</summary>
    public static Vector2 Size { get; private set; } = Column;

    /// <summary>What nothing of the system covers: x, y, width and height in pixels.</summary>
    public static Vector4 SafeArea { get; private set; } = new(0, 0, Column.X, Column.Y);

    /// <summary>The player's lines run from right to left, and with them all that <see cref="FollowsText"/>.</summary>
    public static bool ReadsFromRight
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Canvases.Unsettle();
        }
    }

    /// <summary>The size is another one.</summary>
    public static event Action? Changed;

    /// <summary>The window has this size in pixels now.</summary>
    /// <param name="safeArea">all of it, if nothing is said</param>
    public static void Fit(int width, int height, Vector4? safeArea = null)
    {
        var window = Vector2.Max(new Vector2(width, height), Vector2.One);
        var safe = safeArea ?? new Vector4(0, 0, window.X, window.Y);
        if (window == Size && safe == SafeArea)
            return;
        Size = window;
        CanvasSize = CanvasFor(window);
        SafeArea = safe;
        Canvases.Fit();
        App.Tell(Changed);
    }

    /// <summary>The size in canvas units that the screen has in such a window.</summary>
    public static Vector2 CanvasFor(Vector2 window) => window.X * Column.Y > window.Y * Column.X
        ? Column with { X = Column.Y * window.X / window.Y }
        : Column with { Y = Column.X * window.Y / window.X };

    /// <summary>From a pixel of the window, y down, to canvas units.</summary>
    public static Vector2 FromWindow(Vector2 pixel) => (pixel with { Y = Size.Y - pixel.Y }) * CanvasSize / Size;
}

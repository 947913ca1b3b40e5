namespace Content;

/// <summary>Fits a rectangle that fills the screen into the part of it that no notch and no bar of the system covers.</summary>
public sealed class SafeArea : Component
{
    /// <summary>Unless set, the one on its own node.</summary>
    public Rect? rectTransform;

    public bool isSafeAreaX;

    /// <summary>Multiply the pixel coordinates of the left and right edge: 1.02 lets the right one lie 2 % farther to the right.</summary>
    public MinMaxValue scaleX = new(1, 1);

    public bool isSafeAreaY = true;

    /// <summary>The same of the lower and upper edge.</summary>
    public MinMaxValue scaleY = new(1, 1);

    /// <summary>The area last used: x, y, width and height in pixels.</summary>
    public Vector4 safeArea;

    /// <summary>Again whenever the screen has changed.</summary>
    public void UseSafeArea()
    {
        var (screen, safe) = (View.Size, View.SafeArea);
        safeArea = new Vector4(isSafeAreaX ? safe.X : 0, isSafeAreaY ? safe.Y : 0, isSafeAreaX ? safe.Z : screen.X, isSafeAreaY ? safe.W : screen.Y);
        var (across, left) = isSafeAreaX ? Fit(safe.X, safe.Z, scaleX, screen.X) : (Length.Full, 0.5f);
        var (up, bottom) = isSafeAreaY ? Fit(safe.Y, safe.W, scaleY, screen.Y) : (Length.Full, 0.5f);
        var rect = rectTransform ?? Node.Rect;
        rect.Width = across;
        rect.Height = up;
        rect.At = new Vector2(left, bottom);
    }

    protected override void Wake()
    {
        UseSafeArea();
        View.Changed += UseSafeArea;
    }

    protected override void Destroyed() => View.Changed -= UseSafeArea;

    /// <summary>The share of the screen that is left, and the point that lies at the same share of both.</summary>
    private static (Length Length, float At) Fit(float from, float size, MinMaxValue scale, float screen)
    {
        var (first, last) = (from * scale.minValue / screen, (from + size) * scale.maxValue / screen);
        var share = last - first;
        return (new Length(share, 0), share == 1 ? 0.5f : first / (1 - share));
    }
}

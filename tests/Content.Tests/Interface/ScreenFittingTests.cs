namespace Content.Tests;

public sealed class ScreenFittingTests : InterfaceTest, IDisposable
{
    [Theory]
    [InlineData(1080, 1920, 1080, 1920)]
    [InlineData(1280, 1920, 1280, 1920)]
    [InlineData(1536, 2048, 1440, 1920)]
    [InlineData(1660, 830, 3320, 1660)]
    public void BroadScreensHaveARoomOfTheirOwn(int width, int height, float canvasWidth, float canvasHeight)
    {
        Root.Components.Add(new TabletCanvasScaler());
        View.Fit(width, height);
        Assert.True(Vector2.Distance(new Vector2(canvasWidth, canvasHeight), Root.Rect.Size) < 0.01f);
        Assert.Equal(View.CanvasSize.X, Root.Rect.PointAt(Spot.TopRight).X, 0.01f);
    }

    [Theory]
    [InlineData(false, true, 1, 0, 100, 1000, 1800)]
    [InlineData(true, true, 1, 50, 100, 900, 1800)]
    [InlineData(false, true, 1.02f, 0, 100, 1000, 1838)]
    [InlineData(false, false, 1, 0, 0, 1000, 2000)]
    public void NothingLiesUnderANotch(bool fitsAcross, bool fitsUp, float reach, float left, float bottom, float width, float height)
    {
        View.Fit(1000, 2000, new Vector4(50, 100, 900, 1800));
        var page = new Node { Rect = new Rect(), Components = { new SafeArea { isSafeAreaX = fitsAcross, isSafeAreaY = fitsUp, scaleY = new(1, reach) } } };
        Root.Children.Add(page);
        var pixels = View.Size / View.CanvasSize;
        var corner = page.Rect.PointAt(Spot.BottomLeft);
        Assert.True(Vector2.Distance(new Vector2(left, bottom), new Vector2(corner.X, corner.Y) * pixels) < 0.1f);
        Assert.True(Vector2.Distance(new Vector2(width, height), page.Rect.Size * pixels) < 0.1f);
    }

    public void Dispose() => View.Fit((int)View.Column.X, (int)View.Column.Y);
}

namespace Engine.Tests;

public class InputTests : IDisposable
{
    private static readonly Vector2 middle = new(540, 960);

    [Fact]
    public void ATapBetweenTwoFramesIsSeenByOneOfThem()
    {
        var watcher = new Watcher();
        Scenes.Active.Add(new Node("Watcher") { Components = { watcher } });
        Touches.Press(0, middle);
        Touches.Release(0, middle);
        Keys.Set(Key.W, true);
        Keys.Set(Key.W, false);
        App.Frame(Clock.PhysicsStep);
        Assert.Equal("new over pressed", watcher.Seen);
        App.Frame(Clock.PhysicsStep);
        Assert.Equal("", watcher.Seen);
    }

    [Fact]
    public void ASecondPressOfTheMouseIsATouchOfItsOwn()
    {
        Touches.Press(0, middle);
        Touches.Release(0, middle);
        Touches.Press(0, Vector2.Zero);
        Assert.Equal([middle, Vector2.Zero], Touches.All.Select(touch => touch.Position));
        App.Frame(Clock.PhysicsStep);
        Assert.Equal(Vector2.Zero, Assert.Single(Touches.All).Position);
    }

    [Theory]
    [InlineData(1080, 1920, 1080, 1920)]
    [InlineData(1920, 1080, 608, 1080)]
    [InlineData(300, 1200, 300, 533)]
    [InlineData(1, 1, 1, 1)]
    [InlineData(0, 0, 1, 1)]
    public void TheViewIsUprightAndInTheMiddleOfAnyWindow(int width, int height, int viewWidth, int viewHeight)
    {
        View.Fit(width, height);
        Assert.Equal(new Vector2(viewWidth, viewHeight), View.Size);
        var pixel = View.Corner + View.Size / 2;
        Assert.True(Vector2.Distance(middle, View.FromWindow(new Vector2(pixel.X, height - pixel.Y), height)) < 2);
    }

    public void Dispose() => View.Fit((int)View.CanvasSize.X, (int)View.CanvasSize.Y);

    private sealed class Watcher : Component, IFrameStep
    {
        public string Seen { get; private set; } = "";

        public void FrameStep()
        {
            var words = Touches.All.Select(touch => $"{(touch.IsNew ? "new" : "")} {(touch.IsOver ? "over" : "")}").ToList();
            if (Keys.WasPressed(Key.W) && !Keys.IsHeld(Key.W))
                words.Add("pressed");
            Seen = string.Join(' ', words);
        }
    }
}

namespace Engine.Tests;

public class ControlTests : EngineTest
{
    private readonly Node canvas = new Canvas();

    public ControlTests()
    {
        Scenes.Active.Add(canvas);
        Scenes.Active.Add(new Node { Components = { new Pointers() } });
    }

    private static void Tap(Vector3 point)
    {
        Touches.Press(1, new Vector2(point.X, point.Y));
        App.Frame(0.02f);
        Touches.Release(1, new Vector2(point.X, point.Y));
        App.Frame(0.02f);
    }

    [Fact]
    public void AChoiceOpensItsListAndTakesTheTappedValue()
    {
        var choice = new Choice("one", "two", "three");
        var told = new List<int>();
        choice.Changed += told.Add;
        canvas.Children.Add(choice);
        Tap(choice.Node.Position);
        Tap(choice.Rect.PointAt(Spot.Bottom) - new Vector3(0, 64 * 2.5f, 0));
        Assert.Equal(2, choice.Chosen);
        Tap(choice.Node.Position);
        Tap(Vector3.One); // elsewhere: closes it
        Assert.Equal([2], told);
        Assert.Single(canvas.Children);
    }

    [Fact]
    public void ATextFieldTakesWhatIsTypedUntilAPressElsewhere()
    {
        var field = new TextField("name");
        canvas.Children.Add(field);
        Keys.Type("lost");
        Tap(field.Node.Position);
        Keys.Type("abc");
        Keys.Set(Key.Backspace, true);
        App.Frame(0.02f);
        Assert.Equal("ab", field.Text);
        Assert.True(Keys.TakesText);
        Tap(Vector3.One);
        Keys.Type("late");
        App.Frame(0.02f);
        Assert.Equal("ab", field.Text);
        Assert.False(Keys.TakesText);
    }
}

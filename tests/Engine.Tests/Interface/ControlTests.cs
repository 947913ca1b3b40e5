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

    [Fact]
    public void ATextFieldIsWrittenInAsAnywhereElse()
    {
        var clipboard = new OnlyAClipboard();
        Device.Current = clipboard;
        try
        {
            var field = new TextField { Text = "old" };
            canvas.Children.Add(field);
            Tap(field.Node.Position);
            Keys.Type("1234"); // in place of the old text
            App.Frame(0.02f);
            Type(Key.Left, 2);
            Type(Key.Delete);
            Assert.Equal("124", field.Text);
            Type(Key.Home);
            With(Key.LeftShift, Key.Right);
            With(Key.LeftControl, Key.X);
            Assert.Equal(("24", "1"), (field.Text, clipboard.Text));
            clipboard.Text = "5\n6";
            Type(Key.End);
            With(Key.LeftControl, Key.V);
            Assert.Equal("245 6", field.Text);
            Keys.Set(Key.Backspace, true);
            for (var i = 0; i < 3; i++)
                Keys.Repeat(Key.Backspace); // all in one slow frame
            Keys.Set(Key.Home, true);
            Keys.Type("7");
            App.Frame(0.02f);
            Assert.Equal("72", field.Text);
        }
        finally
        {
            Device.Current = null;
        }
    }

    [Fact]
    public void TheMousePutsTheCursorBetweenLettersAndMarksThem()
    {
        var field = new TextField { Text = new string('x', 400) };
        canvas.Children.Add(field);
        Tap(field.Node.Position);
        Type(Key.Home);
        var left = field.Rect.PointAt(Spot.Left) + Vector3.UnitX * 18;
        Tap(left);
        Keys.Type("a");
        App.Frame(0.02f);
        Assert.StartsWith("ax", field.Text, StringComparison.Ordinal);
        Touches.Press(1, new Vector2(left.X, left.Y));
        App.Frame(0.02f);
        Touches.Move(1, new Vector2(left.X + 150, left.Y));
        App.Frame(0.02f);
        Keys.Type("b");
        App.Frame(0.02f);
        Assert.StartsWith("bx", field.Text, StringComparison.Ordinal);
        Assert.InRange(field.Text.Length, 380, 396);
    }

    private static void Type(Key key, int times = 1)
    {
        for (var i = 0; i < times; i++)
        {
            Keys.Set(key, true);
            App.Frame(0.02f);
            Keys.Set(key, false);
        }
    }

    private static void With(Key held, Key key)
    {
        Keys.Set(held, true);
        Type(key);
        Keys.Set(held, false);
    }

    private sealed class OnlyAClipboard : IDevice
    {
        public string Text { get; set; } = "";

        bool IDevice.CanRumble => false;

        bool IDevice.IsFullScreen { get; set; }

        string IDevice.Clipboard
        {
            get => Text;
            set => Text = value;
        }

        void IDevice.Rumble(float strength, float seconds) { }
        void IDevice.OpenPage(Uri page) { }
        void IDevice.ShowFile(string path) { }
        void IDevice.Restart() { }
        void IDevice.Quit() { }
    }
}

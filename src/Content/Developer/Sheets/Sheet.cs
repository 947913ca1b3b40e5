namespace Content;

/// <summary>A plain page for developers: a title, a key that closes it, and rows that scroll.</summary>
internal sealed class Sheet : Piece
{
    private const float Gap = 12, HeaderHeight = 76, AllAround = 8000;

    private readonly Column rows = new() { Gap = Gap, Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top } };
    private readonly Label answer = new("", Plain.Text) { Align = Spot.Right, Rect = new Rect(560, HeaderHeight) { At = Spot.TopRight, X = -232, Y = -8 } };

    public Sheet(string title, Action close, float height = 1640)
    {
        Rect = new Rect(1020, height) { Y = -50 }; // below the balances
        Components.Add(new Panel(Plain.Field) { CatchesPresses = true });
        Components.Add(new Raised()); // over windows that open later
        var closeKey = Key("Close", close);
        closeKey.Rect = new Rect(200, HeaderHeight - 16) { At = Spot.TopRight, X = -16, Y = -16 };
        closeKey.Components.Add(Shortcut.Back);
        Node.Children.Add(new Button { Name = "Around", Rect = new Rect(AllAround, AllAround) }); // nothing below is pressed, by keys neither
        Node.Children.Add(new Label(title, Plain.Text.At(38))
        {
            Align = Spot.Left, Rect = new Rect(240, HeaderHeight) { At = Spot.TopLeft, X = 24, Y = -8 },
        });
        Node.Children.Add(answer, closeKey);
        Node.Children.Add(new Scroll
        {
            Rect = new Rect(Length.Full - 32, Length.Full - HeaderHeight - 40) { At = Spot.Bottom, Y = 16 },
            Components = { new ClipArea() }, Children = { rows },
        });
    }

    public override NodeList Children => rows.Children;

    /// <summary>What the last key did, or why it did nothing.</summary>
    public string Answer { set => answer.Text = value; }

    public static Button Key(string caption, Action? action = null) => new()
    {
        Name = caption, Action = action, Rect = new Rect(Length.Full, 60), Components = { new Panel(Plain.Button) },
        Children = { new Label(caption, Plain.Text) { Rect = new Rect(Length.Full - 16, Length.Full) } },
    };

    /// <summary>Shows how things stand, and changes them at once.</summary>
    public static Toggle Switch(string caption, bool isOn, Action<bool> write)
    {
        var toggle = new Toggle(caption, isOn);
        toggle.Changed += write;
        return toggle;
    }

    /// <summary>Side by side, each as wide as the others.</summary>
    public static Row Line(params ReadOnlySpan<Node> controls) => new() { Gap = Gap, Rect = new Rect(Length.Full, 60), Children = { controls } };

    /// <summary>What the control beside it is about.</summary>
    public static Label Caption(string text) => new(text, Plain.Text) { Align = Spot.Left, Rect = new Rect(Length.Full, 60) };

    /// <summary>Of any length.</summary>
    public static Label Words() => new("", Plain.Text) { Wraps = true, Align = Spot.TopLeft, Rect = new Rect(Length.Full, Length.Fit) };
}

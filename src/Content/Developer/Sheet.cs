namespace Content;

/// <summary>A plain page for developers: a title, a key that closes it, and rows that scroll.</summary>
internal sealed class Sheet : Piece
{
    private const float Gap = 12, HeaderHeight = 76;

    private readonly Column rows = new() { Gap = Gap, Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top } };

    public Sheet(string title, float height = 1640)
    {
        Rect = new Rect(1020, height) { Y = -50 }; // below the balances
        Components.Add(new Panel(Plain.Field) { CatchesPresses = true });
        Components.Add(new Raised()); // over windows that open later
        Close = Key("Close");
        Close.Rect = new Rect(200, HeaderHeight - 16) { At = Spot.TopRight, X = -16, Y = -16 };
        Node.Children.Add(new Label(title, Plain.Text.At(38))
        {
            Align = Spot.Left, Rect = new Rect(700, HeaderHeight) { At = Spot.TopLeft, X = 24, Y = -8 },
        });
        Node.Children.Add(Close);
        Node.Children.Add(new Scroll
        {
            Rect = new Rect(Length.Full - 32, Length.Full - HeaderHeight - 40) { At = Spot.Bottom, Y = 16 }, Components = { new ClipArea() }, Children = { rows },
        });
    }

    public Button Close { get; }

    public override NodeList Children => rows.Children;

    public static Button Key(string caption) => new()
    {
        Name = caption, Rect = new Rect(Length.Full, 60), Components = { new Panel(Plain.Button) },
        Children = { new Label(caption, Plain.Text) { Rect = new Rect(Length.Full - 16, Length.Full) } },
    };

    /// <summary>Side by side, each as wide as the others.</summary>
    public static Row Line(params ReadOnlySpan<Node> controls)
    {
        var line = new Row { Gap = Gap, Rect = new Rect(Length.Full, 60) };
        foreach (var control in controls)
            line.Children.Add(control);
        return line;
    }

    /// <summary>What the control beside it is about.</summary>
    public static Label Caption(string text) => new(text, Plain.Text) { Align = Spot.Left, Rect = new Rect(Length.Full, 60) };
}

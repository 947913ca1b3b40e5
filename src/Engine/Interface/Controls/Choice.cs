namespace Engine;

/// <summary>For developers: one of many values, in a list that opens at a click.</summary>
public sealed class Choice : Piece, IClicked
{
    private const float RowHeight = 64, MostRows = 12;

    private readonly Label caption = new("", Plain.Text) { Align = Spot.Left, Rect = new Rect(Length.Full - 32, Length.Full) };
    private IReadOnlyList<string> options = [];
    private Node? list;
    private int chosen = -1;

    public Choice(params IReadOnlyList<string> options)
    {
        Rect = new Rect(Length.Full, 60);
        Components.Add(new Panel(Plain.Button));
        Children.Add(caption);
        Options = options;
    }

    /// <summary>Another list begins at its first value, without a word to anybody.</summary>
    public IReadOnlyList<string> Options
    {
        get => options;
        set
        {
            options = value;
            chosen = value.Count > 0 ? 0 : -1;
            ShowCaption();
        }
    }

    public event Action<int>? Changed;

    /// <summary>−1 while there are no values.</summary>
    public int Chosen
    {
        get => chosen;
        set
        {
            if (chosen == value)
                return;
            chosen = value;
            ShowCaption();
            Changed?.Invoke(value);
        }
    }

    protected override void Disable() => Close();

    void IClicked.Clicked(Touch touch)
    {
        var rows = new Column { Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top } };
        for (var i = 0; i < options.Count; i++)
        {
            var index = i;
            rows.Children.Add(new Button
            {
                Action = () => Choose(index),
                Rect = new Rect(Length.Full, RowHeight),
                Components = { new Panel(i == chosen ? Plain.Chosen : Plain.Button) },
                Children = { new Label(options[i], Plain.Text) { Align = Spot.Left, Rect = new Rect(Length.Full - 32, Length.Full) } },
            });
        }
        var height = Math.Min(options.Count, MostRows) * RowHeight;
        var corner = Rect.PointAt(Spot.BottomLeft);
        var window = new Scroll
        {
            Rect = new Rect(Rect.Size.X, height) { At = Spot.BottomLeft, X = corner.X, Y = MathF.Max(0, corner.Y - height) },
            Components = { new ClipArea() },
            Children = { rows },
        };
        list = new Button { Action = Close, Children = { window } };
        Node.GetAbove<Canvas>()?.Children.Add(list);
    }

    private void Choose(int index)
    {
        Close();
        Chosen = index;
    }

    private void Close()
    {
        list?.Destroy();
        list = null;
    }

    private void ShowCaption() => caption.Text = chosen >= 0 && chosen < options.Count ? options[chosen] : "";
}

namespace Content;

/// <summary>A line below the row of waves that says what to do.</summary>
public abstract class HintPanel : Piece
{
    private const float Height = 132;

    private readonly Label text = new("", Lettering.Key.At(44)) { Rect = new Rect(Length.Full - 56, Height - 16), Wraps = true };

    protected HintPanel()
    {
        Rect = new Rect(View.Column.X - 160, Height) { At = Spot.Top, Y = -250 };
        Components.Add(Pop);
        Board = new Panel(Panels.Dark with { Radius = 44 }) { Rect = new Rect { Pivot = Spot.Top }, Children = { text } };
        Children.Add(Board);
    }

    public string Text
    {
        get => text.Text;
        protected set => text.Text = value;
    }

    protected BaseAnimation Pop { get; } = Appearing.Grow(seconds: 0.25f);

    protected Panel Board { get; }
}

namespace Content;

/// <summary>The stars that are still to fly. It goes when the last one has left.</summary>
internal sealed class StarPurse : Piece, IFrameStep
{
    private const string Empty = "0";

    public StarPurse()
    {
        Rect = new Rect(330, 130) { Y = -400 };
        Components.Add(new Panel(Panels.Dark with { Radius = 65 }), Pop);
        Children.Add(Star, Left);
    }

    public Image Star { get; } = new(Icons.RankPoint) { Rect = new Rect(150, 150) { At = Spot.Left, X = 14, Y = 4 } };

    public Label Left { get; } = new("", Lettering.Headline) { Rect = new Rect(140, 120) { At = Spot.Right, X = -20 } };

    public BaseAnimation Pop { get; } = Appearing.Grow(0.1f);

    void IFrameStep.FrameStep()
    {
        if (Pop.IsShow && Left.Text == Empty)
            Pop.Hide();
    }
}

namespace Content;

/// <summary>The player's rank: its badge, its name, and how far the next one is.</summary>
public sealed class RankPlate : Piece
{
    private const float BadgeSide = 112, BarWidth = 360;

    public RankPlate()
    {
        var badge = new Image();
        var bar = new Bar(BarFill.Blue, 0);
        var slide = Appearing.Slide(new Vector2(-520, 0));
        var points = new Label("", Lettering.Number.At(32));
        var name = new Label("", Lettering.Number.At(34)) { Align = Spot.Left };
        bar.Rect = new Rect(BarWidth, 48) { At = Spot.BottomLeft, X = BadgeSide * 0.6f, Y = 4 };
        points.Rect = new Rect(BarWidth - 80, 44) { At = Spot.BottomLeft, X = BadgeSide * 0.6f + 50, Y = 6 };
        name.Rect = new Rect(BarWidth - 50, 44) { At = Spot.BottomLeft, X = BadgeSide + 2, Y = 54 };
        badge.Rect = new Rect(BadgeSide, BadgeSide) { At = Spot.Left };
        slide.setInBegin = false;
        View = new RankView { rankPointsText = points, rankNameText = name, icon = badge, fillingImage = bar.Image, showHideAnimation = slide };
        Rect = new Rect(BadgeSide * 0.6f + BarWidth, BadgeSide) { At = Spot.TopLeft, X = Space.Margin - 14, Y = -134 };
        Components.Add(slide, View);
        Children.Add(bar, points, name, badge);
    }

    public RankView View { get; }
}

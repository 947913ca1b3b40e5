namespace Content;

/// <summary>The rank, large, with a bar that leads to the next badge.</summary>
internal sealed class RankPortrait : RankView
{
    /// <summary>From the middle of the screen up.</summary>
    public const float BadgeAt = 170;

    private const float BadgeSide = 430, NextSide = 150;

    private readonly BaseAnimation bounce = new Hopping(0.6f);

    public RankPortrait() : this(
        new Label("", Lettering.Headline) { Rect = new Rect(Length.Full - 100, 110) { Y = -100 } }, new Label("", Lettering.Key.At(46)) { Rect = new Rect() },
        new Bar(BarFill.Yellow, 0, outline: 7) { ShowsLoss = false, Rect = new Rect(740, 84) { X = -20, Y = -220 } }) { }

    private RankPortrait(Label name, Label points, Bar bar) : base(name, points, bar)
    {
        var next = new Image { Rect = new Rect(NextSide, NextSide) { At = Spot.Right, Own = Spot.Centre, X = -10, Y = 4 } };
        Badge.Rect = new Rect(BadgeSide, BadgeSide) { Y = BadgeAt };
        Badge.Components.Add(bounce);
        bar.Components.Add(new NextBadge(Badge, next));
        bar.Children.Add(points, next);
        Rect = new Rect();
        Children.Add(new Sparks(Colours.YellowLight, 14, 34) { Rect = new Rect(760, 620) { Y = BadgeAt } }, Badge, name, bar);
    }

    /// <summary>For a new badge.</summary>
    public void Bounce() => bounce.Show();

    /// <summary>Shows at the end of the bar which badge comes after the present one.</summary>
    private sealed class NextBadge(Image badge, Image next) : Component, IFrameStep
    {
        private IPicture? shown;

        void IFrameStep.FrameStep()
        {
            if (badge.Picture == shown)
                return;
            shown = badge.Picture;
            next.Picture = RankBadges.All.SkipWhile(rank => rank != shown).ElementAtOrDefault(1);
        }
    }
}

namespace Content;

/// <summary>The player's rank, large: its badge, its name, and a bar that leads to the next badge.</summary>
internal sealed class RankPortrait : Piece
{
    /// <summary>From the middle of the screen up.</summary>
    public const float BadgeAt = 170;

    private const float BadgeSide = 430, NextSide = 150;

    public RankPortrait()
    {
        Bounce = new Hopping { showUiAnimationInfo = new(0.6f, 0) { isNeedIgnoreTimeScale = true } };
        var badge = new Image { Rect = new Rect(BadgeSide, BadgeSide) { Y = BadgeAt }, Components = { Bounce } };
        var name = new Label("", Lettering.Headline) { Rect = new Rect(Length.Full - 100, 110) { Y = -100 } };
        var next = new Image { Rect = new Rect(NextSide, NextSide) { At = Spot.Right, Own = Spot.Centre, X = -10, Y = 4 } };
        var points = new Label("", Lettering.Key.At(46)) { Rect = new Rect() };
        var bar = new Bar(BarFill.Yellow, 0, outline: 7)
        {
            ShowsLoss = false, Rect = new Rect(740, 84) { X = -20, Y = -220 }, Components = { new Goal(badge, next) }, Children = { points, next },
        };
        Rect = new Rect();
        View = new RankView { rankPointsText = points, rankNameText = name, icon = badge, fillingImage = bar.Image };
        Components.Add(View);
        Children.Add(new Sparks(Colours.YellowLight, 14, 34) { Rect = new Rect(760, 620) { Y = BadgeAt } }, badge, name, bar);
    }

    public RankView View { get; }

    /// <summary>For a new badge.</summary>
    public BaseAnimation Bounce { get; }

    /// <summary>Shows at the end of the bar which badge comes after the present one.</summary>
    private sealed class Goal(Image badge, Image next) : Component, IFrameStep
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

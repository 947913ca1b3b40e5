namespace Content;

/// <summary>Rewards to look at before they fly off.</summary>
internal static class RewardTiles
{
    public const float Width = 190, Height = 216;

    /// <summary>One of many.</summary>
    public static readonly Template<UiRewardItem> Small = new("Rewards/Tile", static () =>
    {
        var (pop, fade) = (Appearing.Grow(), Appearing.Fade());
        var picture = new Image { Rect = new Rect(Length.Full - 28, 142) { At = Spot.Top, Y = -12 } };
        var amount = new Label("", Lettering.Number.At(44)) { Rect = new Rect(Length.Full - 16, 52) { At = Spot.Bottom, Y = 6 } };
        return new Panel(Panels.Cream with { Radius = 30, Depth = 9 })
        {
            Rect = new Rect(Width, Height), Children = { picture, amount },
            Components = { new Group(), pop, fade, new UiRewardItem { animations = [pop, fade], image = picture, rewardText = amount } },
        };
    });

    /// <summary>The one that all is about.</summary>
    public static readonly Template<WaveRewardTextShower> Large = new("Rewards/Prize", static () =>
    {
        var (pop, fade) = (Appearing.Grow(), Appearing.Fade());
        var picture = new Image { Rect = new Rect(280, 280) { At = Spot.Top } };
        var amount = new Label("", Lettering.Title.At(72)) { Rect = new Rect(Length.Full, 96) { At = Spot.Bottom } };
        return new Node
        {
            Rect = new Rect(440, 390), Children = { picture, amount },
            Components = { new Group(), pop, fade, new WaveRewardTextShower { animations = [pop, fade], image = picture, labelText = amount } },
        };
    });

    /// <summary>Flights of rewards from their pictures.</summary>
    public static AnimateFlyObjectsInfo FlyingOver(FlightArea area) => new()
    {
        flyValueInUiController = area.Controller, flyControlPoints = area.Route(FlyingPieces.Card, area),
    };
}

namespace Content;

/// <summary>A card is in the player's hand, and all that is left to do is to choose its place.</summary>
public static class PlacingSign
{
    public static readonly Template<PlacingCardWindow> Window = WindowTemplate.Of<PlacingCardWindow>(WindowType.PlacingCard, static () =>
    {
        var rise = Appearing.Slide(new Vector2(0, -520));
        var close = new CustomButton();
        var card = SquadCards.Soldier.Build();
        card.Rect = new Rect(SquadCards.Width, SquadCards.Height) { At = Spot.Left, X = 54, Y = 60 };
        card.Need<Button>().IsOn = false;
        return new PlacingCardWindow
        {
            unitCard = card.Need<UnitCard>(), closeButton = close, animations = { rise }, isNeedDisableTouchOnShow = false, isNeedDisableTouchOnHide = false,
            Rect = new Rect(),
            Children =
            {
                new Panel(Panels.Cream)
                {
                    CatchesPresses = true, Rect = new Rect(860, 220) { At = Spot.Bottom, Y = 70 }, Components = { rise },
                    Children =
                    {
                        card,
                        new Label("Choose a place", Lettering.Strong.At(58))
                        {
                            Wraps = true, Rect = new Rect(420, Length.Full - 40) { At = Spot.Left, X = 310 },
                        },
                        new IconButton(Icons.Close, Panels.Red, 100)
                        {
                            Rect = new Rect(100, 100) { At = Spot.Right, X = -24 }, Components = { close, Shortcut.Back },
                        },
                    },
                },
            },
        };
    });
}

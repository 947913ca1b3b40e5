namespace Content;

/// <summary>Three soldiers have become one, and here he is.</summary>
public static class MergeFeast
{
    private const float Arrives = 0.35f;

    public static readonly Template<MergeSuccessWindow> Window = WindowTemplate.Of<MergeSuccessWindow>(WindowType.SuccessMerge, static () =>
    {
        var (fade, close, card) = (Appearing.Fade(seconds: 0.25f), new CustomButton(), new Card(RarityType.Common, 420));
        var level = new Label("", Lettering.Number.At(42)) { Rect = new Rect(208, 60) { At = Spot.Top, Y = -240 } };
        var (icon, skill) = (new Image { Rect = new Rect(96, 96) }, new Label("", Lettering.Title.At(50)) { Rect = new Rect(Length.Fit, 96) });
        var (cards, money) = (new PriceTag(null, size: 52), new PriceTag(Icons.Money, size: 52));
        card.Rect = new Rect(420, 563) { Y = 70 };
        card.Children.Add(level);
        card.Components.Add(new Popping(Arrives, 0.6f));
        return new MergeSuccessWindow
        {
            abilityIcon = icon, abilityNameText = skill, unitImage = card.Figure, backgroundImage = card.Frame, cardsImage = cards.Picture,
            unitNameText = card.Title, unitLevelText = level, uiCardsPrice = cards.Price, uiMoneyPrice = money.Price, closeButton = close,
            animations = { fade },
            Rect = new Rect(), Components = { new Group(), fade },
            Children =
            {
                new Dimmer(0.85f),
                new Rays(Colours.Gold.Fade(0.55f), 16) { Rect = new Rect(1700, 1700) { Y = 70 }, Components = { new Spinning(30) } },
                new Glow(Colours.YellowLight.Fade(0.8f)) { Rect = new Rect(900, 900) { Y = 70 }, Components = { new Popping(Arrives, 0.5f) } },
                card, new Celebration("Merged!"),
                new Row { Gap = 16, Rect = new Rect(Length.Full - 100, 100) { Y = -290 }, Components = { new Popping(0.8f) }, Children = { icon, skill } },
                new Panel(Panels.Dark)
                {
                    Rect = new Rect(760, 190) { Y = -460 }, Components = { new Popping(1) },
                    Children =
                    {
                        new Label("Also yours again", Lettering.Number.At(38)) { Rect = new Rect(Length.Full - 40, 60) { At = Spot.Top, Y = -12 } },
                        new Row { Rect = new Rect(Length.Full - 40, 100) { At = Spot.Bottom, Y = 14 }, Children = { cards, money } },
                    },
                },
                new TextButton("Continue", size: 62) { Rect = new Rect(480, 150) { At = Spot.Bottom, Y = 170 }, Components = { close, Shortcut.GoOn, new Popping(1.2f) } },
            },
        };
    });
}

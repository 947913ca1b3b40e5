namespace Content;

/// <summary>Three soldiers have become one, and here he is.</summary>
public static class MergeFeast
{
    /// <summary>When the three cards meet: the sound of it knows the same moment.</summary>
    private const float Meets = 0.3f, Arrives = 0.34f;

    private const float CardsAt = 70;

    public static readonly Template<MergeSuccessWindow> Window = WindowTemplate.Of<MergeSuccessWindow>(WindowType.SuccessMerge, static () =>
    {
        var fade = Appearing.Fade(seconds: 0.25f);
        var close = new CustomButton();
        var card = new Card(RarityType.Common, 420);
        var level = new Label("", Lettering.Number.At(42)) { Rect = new Rect(208, 60) { At = Spot.Top, Y = -240 } };
        var icon = new Image { Rect = new Rect(96, 96) };
        var skill = new Label("", Lettering.Title.At(50)) { Rect = new Rect(Length.Fit, 96) };
        var cards = new PriceTag(null, size: 52);
        var money = new PriceTag(Icons.Money, size: 52);
        card.Rect = new Rect(420, 563) { Y = CardsAt };
        card.Children.Add(level);
        card.Components.Add(new Popping(Arrives, 0.6f));
        Card[] three = [Merged(-360), Merged(360), Merged(0)];
        return new MergeSuccessWindow
        {
            mergedUnitImages = [.. three.Select(static card => card.Figure)], mergedBackgroundImages = [.. three.Select(static card => card.Frame)],
            abilityIcon = icon, abilityNameText = skill, unitImage = card.Figure, backgroundImage = card.Frame, cardsImage = cards.Picture,
            unitNameText = card.Title, unitLevelText = level, uiCardsPrice = cards.Price, uiMoneyPrice = money.Price, closeButton = close,
            animations = { fade },
            Rect = new Rect(), Components = { new Group(), fade },
            Children =
            {
                new Dimmer(0.85f),
                new Rays(Colours.Gold.Fade(0.55f), 16) { Rect = new Rect(1700, 1700) { Y = CardsAt }, Components = { new Spinning(30) } },
                new Glow(Colours.YellowLight.Fade(0.8f)) { Rect = new Rect(900, 900) { Y = CardsAt }, Components = { new Popping(Arrives, 0.5f) } },
                three[0], three[1], three[2], card, new Celebration("Merged!"),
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
                new TextButton("Continue", size: 62)
                {
                    Rect = new Rect(480, 150) { At = Spot.Bottom, Y = 170 }, Components = { close, Shortcut.GoOn, new Popping(1.2f) },
                },
            },
        };
    });

    private static Card Merged(float aside)
    {
        var card = new Card(RarityType.Common, 300) { Components = { new Meeting() } };
        card.Rect = new Rect(300, 402) { X = aside, Y = CardsAt };
        return card;
    }

    /// <summary>Rushes to the middle, and is not seen again.</summary>
    private sealed class Meeting : Component
    {
        protected override void Start() => Node.Rect.MoveXTo(0, Meets).SetEase(Ease.InBack).SetClock(TweenClock.Real).LinkTo(Node)
            .OnDone(Node, static node => node.IsOn = false);
    }
}

namespace Content;

/// <summary>A soldier is given up for what he is worth.</summary>
public static class Salvage
{
    public static readonly Template<SprayingInfoPopUp> PopUp = WindowTemplate.Of<SprayingInfoPopUp>("SprayingInfoPopUp", static () =>
    {
        CustomButton salvage = new(), leave = new(), outside = new();
        var card = new Card(RarityType.Common, 300);
        var cards = new PriceTag(null, size: 62);
        var money = new PriceTag(Icons.Money, size: 62);
        card.Rect = new Rect(300, 402) { At = Spot.Left, X = 10, Y = 60 };
        card.Children.Add(new Image(Icons.Salvage) { Rect = new Rect(72, 72) { At = Spot.Top, Y = -234 } });
        var frame = new WindowFrame("", 860, Panels.Red)
        {
            Children =
            {
                card,
                new Image(Icons.Arrow) { Rect = new Rect(90, 90) { X = -50, Y = 60 } },
                new Column
                {
                    Gap = 16, Rect = new Rect(380, 402) { At = Spot.Right, Y = 60 },
                    Children = { new Label("You get", Lettering.Strong.At(42)) { Rect = new Rect(Length.Full, 60) }, cards, money },
                },
                new TextButton("Salvage", Panels.Red, size: 56)
                {
                    Sound = CardSounds.Salvage, Rect = new Rect(520, 136) { At = Spot.Bottom }, Components = { salvage, Shortcut.GoOn },
                },
            },
        };
        frame.Close!.Components.Add(leave);
        var popUp = new PopUp(frame);
        popUp.Outside.Node.Components.Add(outside);
        popUp.Components.Add(new SprayingInfoPopUp
        {
            showHideAnimations = [.. popUp.Animations], closeButtons = { leave, outside }, sprayButton = salvage,
            unitImage = card.Figure, unitBackgroundImage = card.Frame, upgradeCardImages = { cards.Picture },
            popupTitle = frame.Ribbon.Title, levelText = card.Title, uiCardsPriceText = cards.Price, uiMoneyPriceText = money.Price,
        });
        return popUp;
    });
}

namespace Content;

/// <summary>One soldier, large: who he is above, what he can do and what his next level costs below, and two offers for whoever lacks something.</summary>
public static class SoldierPage
{
    private const float Width = 940, Height = 1480;

    public static readonly Template<CardInfoPopup> PopUp = WindowTemplate.Of<CardInfoPopup>("CardInfoPopup", static () =>
    {
        CustomButton salvage = new(), upgrade = new(), leave = new(), outside = new();
        var figure = new SoldierFigure();
        var sheet = new SoldierSheet(salvage, upgrade);
        var name = new Ribbon("", Panels.Blue, 54);
        var flights = new FlightArea();
        var cards = new PaidOffer(PlexaApp.RewardedUpgradePopUpCards);
        var money = new PaidOffer(PlexaApp.RewardedUpgradePopUpCurrency);
        sheet.Rect = new Rect(Length.Full - 40, Length.Full - SoldierFigure.Height - 14) { At = Spot.Bottom, Y = 32 };
        name.Rect = new Rect(Length.Full - 220, 118) { At = Spot.Top, Own = Spot.Centre, Y = -SoldierFigure.Height - 8 };
        var page = new Node("Page")
        {
            Rect = new Rect(Width, Height) { Y = PaidOffer.Height / 2 },
            Children =
            {
                figure, sheet, name,
                new IconButton(Icons.Close, Panels.Red, 100)
                {
                    Rect = new Rect(100, 100) { At = Spot.TopRight, Own = Spot.Centre, X = -20, Y = -14 }, Components = { leave, Shortcut.Back },
                },
                new Row { Gap = 20, Rect = new Rect(Width, PaidOffer.Height) { At = Spot.Bottom, Own = Spot.Top, Y = -22 }, Children = { cards, money } },
            },
        };
        var popUp = new PopUp(new Group { Rect = new Rect(), Children = { page } });
        popUp.Outside.Components.Add(outside);
        popUp.Children.Add(flights);
        popUp.Components.Add(new CardInfoPopup
        {
            charactersInfo = SquadTemplate.Characters, showHideAnimations = [.. popUp.Animations], closeButtons = { leave, outside },
            sprayInfoButton = salvage, upgradeButton = upgrade,
            unitImage = figure.Portrait, unitBackgroundImage = figure.Frame, rarityTitleImage = figure.Title, rarityTitleText = figure.Rarity,
            combatPowerParameter = figure.Power, unitTypeText = name.Title,
            levelText = sheet.Level, levelTextBounceAnimation = sheet.Hop, priceObjects = { sheet.Gathered }, upgradeCardImage = sheet.Cards.Picture,
            uiCardsPriceText = sheet.Cards.Price, uiMoneyPriceText = sheet.Money.Price,
            parameterUpgradeInfos = [.. sheet.Parameters.Select(static row => row.Parameter)],
            abilityInfoBlocks = [.. sheet.Skills.Select(static row => row.Block)],
            backgroundRectTransform = page.Rect, backgroundHeight = new(Height, Height),
            addCardsButton = cards.Does(new UpgradePopUpCardsButton
            {
                cardsText = sheet.Cards.Price.Node.Need<Label>(), currencyImage = cards.Picture, reuseAmountImageAnimation = cards.BadgeAppears,
                reuseAmountText = cards.Left, currencyAmountText = cards.Amount, timeText = cards.Time,
                moneyFlyControlPoints = flights.Route(FlyingPieces.Card, cards, sheet.Gathered), moneyByAdsFlyController = flights.Controller,
            }),
            addCurrencyButton = money.Does(new UpgradePopUpCurrencyButton
            {
                currencyImage = money.Picture, reuseAmountImageAnimation = money.BadgeAppears,
                reuseAmountText = money.Left, currencyAmountText = money.Amount, timeText = money.Time,
                moneyFlyControlPoints = flights.Route(FlyingPieces.Money, money), moneyByAdsFlyController = flights.Controller,
            }),
        });
        return popUp;
    });
}

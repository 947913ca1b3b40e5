namespace Content;

/// <summary>One soldier, large: what he can do, what his next level brings, and what it costs.</summary>
public static class SoldierPage
{
    private const float Width = 940, Height = 1480, Well = 440, OfferHeight = 116;
    private const int Skills = 3;

    private static readonly PanelStyle paper = Panels.Cream with { Radius = 44, Depth = 0, Shadow = 0, Outline = 4 };
    private static readonly TextStyle gain = Lettering.Number.At(40) with { Colour = 0x9BEF5A };

    public static readonly Template<CardInfoPopup> PopUp = WindowTemplate.Of<CardInfoPopup>("CardInfoPopup", static () =>
    {
        CustomButton salvage = new(), upgrade = new(), leave = new(), outside = new();
        var (name, level) = (new Ribbon("", Panels.Blue, 54), new Label("", Lettering.Number.At(44)) { Align = Spot.Left, Rect = new Rect(340, 60) { At = Spot.TopLeft, X = 46, Y = -100 } });
        var (portrait, rarity) = (new Image { Rect = new Rect(560, 560) { At = Spot.Top, X = 60, Y = 52 } }, new Label("", Lettering.Key.At(38)) { Rect = new Rect(Length.Full - 36, Length.Full) { Y = 4 } });
        var (frame, title, hop) = (new Image { Rect = new Rect() }, new Image { Rect = new Rect(270, 74) { At = Spot.TopLeft, X = 36, Y = -36 }, Children = { rarity } }, new Hopping());
        var (cards, money) = (new PriceTag(null, size: 40), new PriceTag(Icons.Money, CurrencyType.Money, 40));
        var power = new GrowingValue(Lettering.Number.At(52) with { Colour = Colours.Gold }, gain, 120) { Rect = new Rect(250, 70) { At = Spot.TopLeft, X = 118, Y = -128 } };
        var (offerCards, offerMoney) = (new PaidOffer(PlexaApp.RewardedUpgradePopUpCards), new PaidOffer(PlexaApp.RewardedUpgradePopUpCurrency));
        var flights = new FlightArea();
        hop.showUiAnimationInfo = new(0.4f, 0) { isNeedIgnoreTimeScale = true };
        level.Components.Add(hop);
        ParameterRow[] rows = [new(CharacterParameterType.Damage), new(CharacterParameterType.Health), new(CharacterParameterType.FireRate), new(CharacterParameterType.CriticalChance)];
        var skills = Enumerable.Range(0, Skills).Select(static _ => new SkillRow()).ToArray();
        var gathered = new Panel(Panels.Dark with { Radius = 32 }) { Rect = new Rect(400, 64) { At = Spot.TopRight, X = -36, Y = -98 }, Children = { cards } };
        var list = new Column { Gap = 8, Align = Spot.Top, Rect = new Rect(Length.Full - 72, 690) { At = Spot.Top, Y = -174 } };
        foreach (var row in (Node[])[.. rows, .. skills])
            list.Children.Add(row);
        var keys = new Row
        {
            Gap = Space.Gutter, Rect = new Rect(Length.Full - 72, 132) { At = Spot.Bottom, Y = 34 },
            Children =
            {
                new TextButton("Salvage", Panels.Red, size: 42) { Rect = new Rect(260, 128), Components = { salvage } },
                new PushButton(Panels.Green)
                {
                    Rect = new Rect(Length.Full, 128), Components = { upgrade, Shortcut.GoOn },
                    Children =
                    {
                        new Label("Upgrade", Lettering.Key.At(42)) { Rect = new Rect(Length.Full - 30, 56) { Y = 26 } }, Low(money),
                    },
                },
            },
        };
        var page = new Node("Page")
        {
            Rect = new Rect(Width, Height) { Y = OfferHeight / 2 },
            Children =
            {
                frame,
                new ClipArea(50)
                {
                    Rect = new Rect(Length.Full - 40, Well + 60) { At = Spot.Top, Y = -20 },
                    Children =
                    {
                        new Rays(Colours.White.Fade(0.4f), 12) { Rect = new Rect(1300, 1300) { Y = 20 }, Components = { new Spinning(60) } }, new Sparks(Colours.White.Fade(0.8f), 14, 18),
                    },
                },
                portrait,
                new Panel(paper) { Rect = new Rect(Length.Full - 40, Length.Full - Well - 14) { At = Spot.Bottom, Y = 32 }, Children = { level, gathered, list, keys } },
                title, new Image(Icons.Power) { Rect = new Rect(80, 80) { At = Spot.TopLeft, X = 36, Y = -122 } }, power,
                new IconButton(Icons.Close, Panels.Red, 100)
                {
                    Rect = new Rect(100, 100) { At = Spot.TopRight, Own = Spot.Centre, X = -20, Y = -14 }, Components = { leave, Shortcut.Back },
                },
            },
        };
        name.Rect = new Rect(Length.Full - 220, 118) { At = Spot.Top, Own = Spot.Centre, Y = -Well - 8 };
        page.Children.Add(name);
        var offers = new Row { Gap = 20, Rect = new Rect(Width, OfferHeight) { At = Spot.Bottom, Own = Spot.Top, Y = -22 }, Children = { offerCards, offerMoney } };
        page.Children.Add(offers);
        var popUp = new PopUp(new Group { Rect = new Rect(), Children = { page } });
        popUp.Outside.Node.Components.Add(outside);
        var (cardsRoute, moneyRoute) = (flights.Route(FlyingPieces.Card, offerCards, gathered), flights.Route(FlyingPieces.Money, offerMoney));
        popUp.Children.Add(flights);
        popUp.Components.Add(new CardInfoPopup
        {
            charactersInfo = SquadTemplate.Characters, showHideAnimations = [.. popUp.Animations], closeButtons = { leave, outside },
            sprayInfoButton = salvage, upgradeButton = upgrade,
            addCardsButton = Fill(offerCards, new UpgradePopUpCardsButton
            {
                cardsText = cards.Price.Node.Need<Label>(), currencyImage = offerCards.Picture, reuseAmountImageAnimation = offerCards.BadgeAppears,
                reuseAmountText = offerCards.Left, currencyAmountText = offerCards.Amount, timeText = offerCards.Time,
                moneyFlyControlPoints = cardsRoute, moneyByAdsFlyController = flights.Controller,
            }),
            addCurrencyButton = Fill(offerMoney, new UpgradePopUpCurrencyButton
            {
                currencyImage = offerMoney.Picture, reuseAmountImageAnimation = offerMoney.BadgeAppears,
                reuseAmountText = offerMoney.Left, currencyAmountText = offerMoney.Amount, timeText = offerMoney.Time,
                moneyFlyControlPoints = moneyRoute, moneyByAdsFlyController = flights.Controller,
            }),
            parameterUpgradeInfos = [.. rows.Select(static row => row.Parameter)], abilityInfoBlocks = [.. skills.Select(static skill => skill.Block)],
            unitImage = portrait, unitBackgroundImage = frame, upgradeCardImage = cards.Picture, rarityTitleImage = title,
            rarityTitleText = rarity, unitTypeText = name.Title, levelText = level, levelTextBounceAnimation = hop,
            combatPowerParameter = Power(power), uiCardsPriceText = cards.Price, uiMoneyPriceText = money.Price,
            priceObjects = { gathered }, backgroundRectTransform = page.Rect, backgroundHeight = new(Height, Height),
        });
        return popUp;
    });

    private static T Fill<T>(PaidOffer key, T offer) where T : ReusableButton
    {
        offer.timerAnimations.Add(key.Resting);
        key.Components.Add(offer);
        return offer;
    }

    private static PriceTag Low(PriceTag price)
    {
        price.Rect.Y = -28;
        return price;
    }

    private static UiUpgradedParameter Power(GrowingValue value)
    {
        var power = new UiUpgradedParameter
        {
            valueText = value.Value, additionalValueText = value.Gain, showHideAdditionalValueAnimation = value.Appearance, upgradeAnimations = { value.Hop },
        };
        value.Components.Add(power);
        return power;
    }
}

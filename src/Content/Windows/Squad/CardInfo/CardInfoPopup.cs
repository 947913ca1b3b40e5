namespace Content;

/// <summary>
/// One soldier, large: who he is above, what he can do and what his next level costs below, and two offers for whoever lacks something.
/// Others carry out what is wished for here.
/// </summary>
public sealed class CardInfoPopup : Piece
{
    private const float Width = 940, Height = 1480;

    /// <summary>The card, its level when it was opened, and how many levels it has gained since.</summary>
    public static event Action<UnitCard, int, int>? OnClosed;
    public static event Action<UnitCard>? OnUpgradeButtonClicked;
    public static event Action<CardInfoPopup, UnitCard>? OnSprayInfoClicked;

    public static readonly Template<CardInfoPopup> Template = WindowTemplate.Of<CardInfoPopup>("CardInfoPopup", static () => new CardInfoPopup().Build());

    private readonly SoldierFigure figure = new();
    private readonly SoldierSheet sheet = new() { Rect = new Rect(Length.Full - 40, Length.Full - SoldierFigure.Height - 14) { At = Spot.Bottom, Y = 32 } };

    private readonly Ribbon name = new("", Panels.Blue, 54)
    {
        Rect = new Rect(Length.Full - 220, 118) { At = Spot.Top, Own = Spot.Centre, Y = -SoldierFigure.Height + 8 },
    };

    private readonly Node page = new("Page") { Rect = new Rect(Width, Height) };
    private readonly FlightArea flights = new();
    private readonly UpgradePopUpCardsButton moreCards;
    private readonly UpgradePopUpCurrencyButton moreMoney;
    private IReadOnlyList<BaseAnimation> showHideAnimations = [];
    private UnitCard currentCard = null!;
    private int upgradesCount, startCardLevel;
    private bool isClosing;

    static CardInfoPopup() => App.AtReset(static () => (OnClosed, OnUpgradeButtonClicked, OnSprayInfoClicked) = (null, null, null));

    private CardInfoPopup()
    {
        moreCards = new UpgradePopUpCardsButton(flights, sheet.Gathered, sheet.Cards.Number);
        moreMoney = new UpgradePopUpCurrencyButton(flights);
    }

    public CustomButton UpgradeButton => sheet.UpgradeKey;
    public CustomButton SalvageButton => sheet.SalvageKey;
    public CustomButton MoreMoneyButton => moreMoney;

    /// <summary>Tutorials want no offers beside them.</summary>
    private static bool AreOffersOpen => AbTestController.UpgradePopUpButtonsInfo.isNeedShowPoUpButtons && SaveManager.MetaTutorialStateIndex < 0;

    public void Show(UnitCard card)
    {
        currentCard = card;
        startCardLevel = card.CardLevel;
        Refresh();
        foreach (var offer in (ReadOnlySpan<ReusableButton>)[moreCards, moreMoney])
            offer.TryUnlock();
        showHideAnimations.Show();
    }

    public void Hide() => showHideAnimations.Hide(callback: Node.Destroy);

    /// <summary>As if the player had done it. A window that goes can not be closed again.</summary>
    public void Close()
    {
        if (isClosing)
            return;
        isClosing = true;
        UpgradeButton.Lock();
        Hide();
        OnClosed?.Invoke(currentCard, startCardLevel, upgradesCount);
    }

    protected override void Wake()
    {
        SalvageButton.OnClick += _ => OnSprayInfoClicked?.Invoke(this, currentCard);
        UpgradeButton.OnClick += _ =>
        {
            upgradesCount++;
            OnUpgradeButtonClicked?.Invoke(currentCard);
            Refresh(isUpgraded: true);
        };
        moreCards.OnFlyEnd += () => Refresh();
        moreMoney.OnFlyEnd += () => Refresh();
    }

    /// <summary>Neither the player's last card nor the last soldier on the field.</summary>
    private static bool CanBeGivenUp(UnitCard card)
    {
        var cards = UnitCardsStorage.UnitsCards;
        return cards.Count > 1 && (!card.IsEquipped || cards.Count(static owned => owned.isEquipped) > 1);
    }

    private void Refresh(bool isUpgraded = false)
    {
        var isLastLevel = currentCard.NextCardLevelInfo is null;
        name.Title.Text = currentCard.CommonUnitCardData!.UnitName;
        figure.Show(currentCard, isUpgraded, isLastLevel);
        sheet.Show(currentCard, isUpgraded, isLastLevel);
        SalvageButton.SetLocked(!CanBeGivenUp(currentCard));
        moreCards.SetUnitCard(currentCard);
        moreCards.Node.IsOn = moreMoney.Node.IsOn = AreOffersOpen && !isLastLevel;
        if (!isUpgraded) // or it would slip from under the finger
            page.Rect.Y = moreMoney.Node.IsOn ? ReusableButton.Height / 2 : 0;
    }

    private PopUp Build()
    {
        page.Children.Add(
            figure, sheet, name,
            new IconButton(Icons.Close, Panels.Red, 100)
            {
                Rect = new Rect(100, 100) { At = Spot.TopRight, Own = Spot.Centre, X = -20, Y = -14 }, Components = { Shortcut.Back }, Action = Close,
            },
            new Row
            {
                Gap = 20, Rect = new Rect(Width, ReusableButton.Height) { At = Spot.Bottom, Own = Spot.Top, Y = -22 }, Children = { moreCards, moreMoney },
            });
        page.Components.Add(
            new Panel(Panels.Flat(Colour.White.Fade(0))) { CatchesPresses = true }, new FollowsText(),
            new Shaped(isWide => page.Rect.X = isWide ? WideMenu.SheetX : 0));
        var popUp = new PopUp(new Group { Rect = new Rect(), Children = { page } })
        {
            Components = { this }, Children = { flights }, Outside = { Action = Close },
        };
        showHideAnimations = popUp.Animations;
        return popUp;
    }
}

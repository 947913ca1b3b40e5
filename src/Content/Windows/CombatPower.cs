namespace Content;

/// <summary>What the squad and the towers are worth, card by card.</summary>
public static class CombatPower
{
    private const int Columns = 4;
    private const float CardWidth = 164, HeaderHeight = 56, TotalsHeight = 96, Gap = 16;

    private static readonly Template<UnitCombatPowerCard> soldier = new("Cards/SoldierPower", static () =>
    {
        var (card, power, level) = Card(RarityType.Common);
        card.Components.Add(new UnitCombatPowerCard
        {
            mainBackgroundImage = card.Frame, unitImage = card.Figure, uiCombatPowerText = power, uiCardLevelText = level,
        });
        return card;
    });

    private static readonly Template<TowerCombatPowerCard> tower = new("Cards/TowerPower", static () =>
    {
        var (card, power, level) = Card(RarityType.SuperRare);
        card.Components.Add(new TowerCombatPowerCard { iconImage = card.Figure, combatPowerText = power, uiCardLevelText = level });
        return card;
    });

    public static readonly Template<CombatPowerInfoPopUp> Window = WindowTemplate.Of<CombatPowerInfoPopUp>("CombatPowerInfoPopUp", static () =>
    {
        var (soldiers, towers) = (Cards("Soldiers"), Cards("Towers"));
        var towersHeader = Header("Towers");
        var (total, recommended) = (Total(), Total());
        var frame = new WindowFrame("Combat power", 1040)
        {
            Children =
            {
                new Column
                {
                    Gap = 12, Rect = new Rect(Length.Full, Length.Full - TotalsHeight - 10) { At = Spot.Top },
                    Children = { Header("Squad"), soldiers, towersHeader, towers },
                },
                new Row
                {
                    Gap = Space.Gutter, Rect = new Rect(Length.Full, TotalsHeight) { At = Spot.Bottom },
                    Children = { Framed(total), Framed(recommended) },
                },
            },
        };
        var popUp = new PopUp(frame);
        var window = new CombatPowerInfoPopUp
        {
            backgroundRectTransform = frame.Rect, unitCardsContainer = soldiers, towerCardsHeader = towersHeader, towerCardsContainer = towers,
            totalCombatPowerText = total, recommendedCombatPowerText = recommended, unitCardPrefab = soldier, towerCardPrefab = tower,
            showHideAnimations = [.. popUp.Animations], closeButtons = { frame.Close!.Button, popUp.Outside },
        };
        popUp.Components.Add(window);
        return popUp;
    });

    private static (Card, UiCombatPowerText, UiCardLevelText) Card(RarityType rarity)
    {
        var card = new Card(rarity, CardWidth);
        var power = new Label("", Lettering.Number.At(38)) { Rect = new Rect(208, 56) { At = Spot.Top, Y = -238 } };
        card.Children.Add(power);
        return (card, new UiCombatPowerText { powerText = power }, new UiCardLevelText { levelText = card.Title });
    }

    /// <summary>Four in a row, as many rows as it takes.</summary>
    private static Grid Cards(string name) => new(Columns)
    {
        Name = name, Gap = Gap, CellWidth = CardWidth, CellHeight = CardWidth * Content.Card.DesignSize.Y / Content.Card.DesignSize.X,
        Rect = new Rect(Length.Full, Length.Fit),
    };

    private static Label Header(string text) => new(text, Lettering.Strong.At(42)) { Rect = new Rect(Length.Full, HeaderHeight) };

    private static Label Total() => new("", Lettering.Number.At(36)) { Rect = new Rect(Length.Full - 30, Length.Full) };

    private static Panel Framed(Label label) => new(Panels.Dark with { Radius = 30 }) { Rect = new Rect(Length.Full, TotalsHeight - 12), Children = { label } };
}

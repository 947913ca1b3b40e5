namespace Content;

/// <summary>The upper half of a soldier's page: himself under the light of his rarity, and what he is worth.</summary>
internal sealed class SoldierFigure : Piece
{
    /// <summary>From the page's upper edge to the paper below.</summary>
    public const float Height = 440;

    private const float Edge = 20;

    private static readonly TextStyle gain = Lettering.Number.At(40) with { Colour = 0x9BEF5A };

    /// <summary>Of the whole page, in the colours of the rarity.</summary>
    private readonly Image frame = new() { Rect = new Rect() };
    private readonly Image portrait = new() { Rect = new Rect(560, 560) { At = Spot.Top, X = 60, Y = 52 } };
    private readonly Label rarity = new("", Lettering.Key.At(38)) { Rect = new Rect(Length.Full - 36, Length.Full) { Y = 4 } };
    private readonly Image title;

    private readonly GrowingValue power = new(Lettering.Number.At(52) with { Colour = Colours.Gold }, gain, 120)
    {
        Rect = new Rect(250, 70) { At = Spot.TopLeft, X = 92, Y = -128 },
    };

    public SoldierFigure()
    {
        title = new Image { Rect = new Rect(270, 74) { At = Spot.TopLeft, X = 36, Y = -36 }, Children = { rarity } };
        Rect = new Rect();
        Children.Add(
            frame, Light(), portrait, title, new Image(Icons.Power) { Rect = new Rect(80, 80) { At = Spot.TopLeft, X = 36, Y = -122 } }, power);
    }

    public void Show(UnitCard card, bool isCounting, bool isLastLevel)
    {
        var look = CommonObjectsData.GetCardRarityData(card.Rarity);
        portrait.Picture = card.CommonUnitCardData!.UnitInfoPopupSprite;
        frame.Picture = look.IconBackground;
        title.Picture = look.TitleFrameBackground;
        rarity.Text = look.Name;
        var worth = UnitCardsInfoManager.GetCombatPower(card.CharacterType, card.CardLevel, card.Rarity);
        var next = isLastLevel ? worth : UnitCardsInfoManager.GetCombatPower(card.CharacterType, card.CardLevel + 1, card.Rarity);
        power.Show(worth, next - worth, isCounting, isLastLevel);
    }

    private static ClipArea Light() => new(50)
    {
        Rect = new Rect(Length.Full - Edge * 2, Height + 60) { At = Spot.Top, Y = -Edge },
        Children =
        {
            new Rays(Colours.White.Fade(0.4f), 12) { Rect = new Rect(1300, 1300) { Y = 20 }, Components = { Endless.Spin(60) } },
            new Sparks(Colours.White.Fade(0.8f), 14, 18),
        },
    };
}

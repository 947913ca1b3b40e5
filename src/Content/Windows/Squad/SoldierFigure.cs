namespace Content;

/// <summary>The upper half of a soldier's page: himself under the light of his rarity, his name, and what he is worth.</summary>
internal sealed class SoldierFigure : Piece
{
    /// <summary>From the page's upper edge to the paper below.</summary>
    public const float Height = 440;

    private const float Edge = 20;

    private static readonly TextStyle gain = Lettering.Number.At(40) with { Colour = 0x9BEF5A };

    public SoldierFigure()
    {
        var power = new GrowingValue(Lettering.Number.At(52) with { Colour = Colours.Gold }, gain, 120)
        {
            Rect = new Rect(250, 70) { At = Spot.TopLeft, X = 92, Y = -128 },
        };
        Power = new UiUpgradedParameter
        {
            valueText = power.Value, additionalValueText = power.Gain, showHideAdditionalValueAnimation = power.Appearance, upgradeAnimations = { power.Hop },
        };
        power.Components.Add(Power);
        Rect = new Rect();
        Children.Add(Frame);
        Children.Add(Light());
        Children.Add(Portrait);
        Children.Add(Title);
        Children.Add(new Image(Icons.Power) { Rect = new Rect(80, 80) { At = Spot.TopLeft, X = 36, Y = -122 } });
        Children.Add(power);
        Title.Children.Add(Rarity);
    }

    /// <summary>Of the whole page, in the colours of the rarity.</summary>
    public Image Frame { get; } = new() { Rect = new Rect() };
    public Image Portrait { get; } = new() { Rect = new Rect(560, 560) { At = Spot.Top, X = 60, Y = 52 } };
    public Image Title { get; } = new() { Rect = new Rect(270, 74) { At = Spot.TopLeft, X = 36, Y = -36 } };
    public Label Rarity { get; } = new("", Lettering.Key.At(38)) { Rect = new Rect(Length.Full - 36, Length.Full) { Y = 4 } };
    public UiUpgradedParameter Power { get; }

    private static ClipArea Light() => new(50)
    {
        Rect = new Rect(Length.Full - Edge * 2, Height + 60) { At = Spot.Top, Y = -Edge },
        Children =
        {
            new Rays(Colours.White.Fade(0.4f), 12) { Rect = new Rect(1300, 1300) { Y = 20 }, Components = { new Spinning(60) } },
            new Sparks(Colours.White.Fade(0.8f), 14, 18),
        },
    };
}

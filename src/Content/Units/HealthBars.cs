namespace Content;

/// <summary>Bars over those who are hurt.</summary>
public static class HealthBars
{
    public static readonly Template<UiHealthBar>
        Squad = Of("Squad", new Colour(0.95f, 0.27f, 0.23f), 0x4BE36A), Enemy = Of("Enemy", 0xC9302C, 0xF2463C);

    private static Template<UiHealthBar> Of(string name, Colour empty, Colour full) => new($"HealthBars/{name}", () =>
    {
        var bar = new UnitBar();
        return new Node
        {
            Layer = Layer.Sign,
            Components =
            {
                bar,
                new UiHealthBar
                {
                    elementType = UiElementType.HealthBar, healthFilledImages = { bar }, coloredImage = bar, startColor = empty, endColor = full,
                },
            },
        };
    });
}

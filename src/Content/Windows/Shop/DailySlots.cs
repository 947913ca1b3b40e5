namespace Content;

/// <summary>What the shop gives away each day.</summary>
internal static class DailySlots
{
    private const float Width = 320, Height = 400, KeyHeight = 104;

    private static readonly Template<DailyRewardView> slot = WindowTemplate.Of<DailyRewardView>("Shop/DailySlot", static () =>
    {
        var pop = Appearing.Grow();
        var picture = new Image { Rect = new Rect(170, 170) { At = Spot.Top, Y = -24 } };
        var amount = new Label("", Lettering.Title.At(56)) { Rect = new Rect(Length.Full - 30, 72) { At = Spot.Top, Y = -192 } };
        var free = new Label("Free", Lettering.Key.At(46)) { Rect = new Rect(Length.Full - 30, Length.Full - 12) };
        var button = new CustomButton();
        var priceIcon = new Image { Rect = new Rect(64, 64) };
        var priceText = new Label("", Lettering.Key.At(44)) { Rect = new Rect(Length.Fit, Length.Full) };
        var price = new Row { Gap = 8, Rect = new Rect(Length.Full - 16, Length.Full - 12), Children = { priceIcon, priceText } };
        var taken = new Image(Icons.Check) { Rect = new Rect(96, 96) { At = Spot.Bottom, Y = 22 }, Components = { new Popping() } };
        return new Panel(Panels.Cream with { Radius = 40, Depth = 12 })
        {
            Rect = new Rect(Width, Height),
            Children =
            {
                new Rays(Colours.Yellow.Fade(0.3f)) { Rect = new Rect(250, 250) { At = Spot.Top, Y = 12 } }, picture, amount, taken,
                new PushButton(Panels.Green with { Radius = 34, Depth = 11 })
                {
                    Rect = new Rect(Length.Full - 44, KeyHeight) { At = Spot.Bottom, Y = 26 }, Components = { button }, Children = { free, price },
                },
            },
            Components =
            {
                pop,
                new DailyRewardView
                {
                    showHideAnimation = pop, bigCurrencyIcon = picture, getCurrencyText = amount, dailyRewardButton = button, takenSign = taken,
                    freeText = free, price = price, priceIcon = priceIcon, priceText = priceText,
                },
            },
        };
    });

    public static readonly Template<DailyRewardPanel> Panel = WindowTemplate.Of<DailyRewardPanel>("Shop/DailySlots", static () =>
    {
        var pop = Appearing.Pop();
        var slots = new Row { Gap = Space.Gutter, Rect = new Rect(Length.Full, Height) };
        var time = new Label("", Lettering.Number.At(38)) { Rect = new Rect(Length.Fit, Length.Full) };
        return new Column
        {
            Gap = 26, Rect = new Rect(Length.Full, Length.Fit),
            Children =
            {
                new Ribbon("Every day", Panels.Green) { Rect = new Rect(560, 118), Components = { pop } }, slots,
                new Row { Gap = 12, Rect = new Rect(Length.Full, 56), Children = { new Image(Icons.Clock) { Rect = new Rect(54, 54) }, time } },
            },
            Components = { new DailyRewardPanel { timeText = time, dailyRewardViewPrefab = slot, layoutGroup = slots, animations = { pop } } },
        };
    });
}

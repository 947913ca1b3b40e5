namespace Content;

/// <summary>Shows how many coins were collected.</summary>
internal sealed class Purse(Label amount) : Component, IFrameStep
{
    private int shown;

    public static Node Show()
    {
        var bar = new CurrencyBar(Icons.Coin, Amounts.Short(0)) { Rect = new Rect(250, 72) { At = Spot.TopLeft, X = 60, Y = -60 } };
        bar.Components.Add(new Purse(bar.Amount));
        return bar;
    }

    void IFrameStep.FrameStep()
    {
        if (shown == Loot.Collected)
            return;
        shown = Loot.Collected;
        amount.Text = Amounts.Short(shown);
    }
}

namespace Content;

/// <summary>A price, in another colour while the player cannot pay it.</summary>
public sealed class UiPriceText : Component
{
    /// <summary>The one on its node, unless set.</summary>
    public Label? priceText;

    /// <summary>Whose balance decides; none leaves the colour.</summary>
    public CurrencyType checkCurrencyForColor;
    public Colour pricesTextDisabledColor = 0xFF624D;
    public BaseAnimation? showHideAnimation;

    public bool IsShown => showHideAnimation?.IsShow ?? Node.IsOn;

    private Label PriceText => priceText ??= Node.Need<Label>();

    /// <summary>What is there of what is needed: "4/10".</summary>
    public void SetCount(int count, int neededCount)
    {
        PriceText.Text = $"{count}/{neededCount}";
        CheckPriceColor(count, neededCount);
    }

    public void SetCount(int neededCount)
    {
        PriceText.Text = Amount.Text(neededCount);
        if (checkCurrencyForColor != CurrencyType.None)
            CheckPriceColor(CurrencyManager.GetCurrency(checkCurrencyForColor, AddingType.Prefs), neededCount);
    }

    public void CheckPriceColor(int count, int needed) => PriceText.Colour = count < needed ? pricesTextDisabledColor : Colour.White;

    public void Show() => showHideAnimation?.Show();

    public void Hide() => showHideAnimation?.Hide();
}

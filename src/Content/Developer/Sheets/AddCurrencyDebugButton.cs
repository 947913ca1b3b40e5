namespace Content;

/// <summary>Gives the player so much of a currency whenever the button on its node is pressed; takes it for a negative amount.</summary>
public sealed class AddCurrencyDebugButton : Component
{
    public CurrencyType currencyType;
    public int amount;

    private Button button = null!;

    protected override void Wake() => button = Node.Need<Button>();

    protected override void Enable() => button.Clicked += AddCurrency;

    protected override void Disable() => button.Clicked -= AddCurrency;

    private void AddCurrency(Button pressed) => CurrencyManager.AddCurrency(currencyType, amount, AddingType.PrefsAndUi, null);
}

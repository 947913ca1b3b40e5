namespace Game;

/// <summary>The two offers beside a soldier's upgrade.</summary>
public sealed class UpgradePopUpButtonsInfo
{
    public bool isNeedShowPoUpButtons;
    public UpgradePopUpCurrencyButtonInfo moneyButtonInfo = new();
    public UpgradePopUpCurrencyButtonInfo cardsButtonInfo = new();
}

namespace Game;

public sealed class UpgradePopUpCurrencyButtonInfo
{
    /// <summary>Presses before the button rests.</summary>
    public int reuseAmount = 1;
    public float secondsToReuseAmountUpdate;

    /// <summary>Money or cards for each press.</summary>
    public int currencyAddAmount;
}

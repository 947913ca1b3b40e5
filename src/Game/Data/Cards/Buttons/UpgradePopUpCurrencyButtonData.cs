namespace Game;

/// <summary>Where a resting button stood when it was last seen.</summary>
public sealed class UpgradePopUpCurrencyButtonData
{
    public bool isCountdown;
    public float lastSeconds;
    public DateTime dateTime = QanDateTime.Now;
}

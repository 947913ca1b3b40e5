namespace Game;

/// <summary>Asks for one currency.</summary>
public class InGameResourceCurrencyPopup : BaseCurrencyPopup
{
    /// <summary>The circle on the ground grows from nothing.</summary>
    public void PlayZoneCircleScaleAnimation() { }
}

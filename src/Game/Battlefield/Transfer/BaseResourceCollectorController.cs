namespace Game;

/// <summary>A place that takes currency from the squad until its price is paid.</summary>
public class BaseResourceCollectorController : Component
{
    public Dictionary<CurrencyType, int> currentResourceAmount = [];
    public BaseCurrencyPopup? gateCurrencyPopup;

    /// <summary>The next step is offered for an advertisement.</summary>
    public bool isRewarded;

    public virtual void Initialize() { }

    public virtual void SetCurrentResourceAmount(CurrencyType type, int amount) => currentResourceAmount[type] = amount;
}

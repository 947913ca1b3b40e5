namespace Game;

/// <summary>Asks for several currencies, with a counter for each. The game's places ask for steel alone, with a price sign.</summary>
public sealed class GateCurrencyPopup : BaseCurrencyPopup
{
    private const int CountWithHead = 3;

    /// <summary>The counters tell what is missing.</summary>
    public bool isShowLostValue = true;
    public Node? currencyRoot;
    public ITemplate<Node>? horizontalGroup;
    public ITemplate<CurrencyCounter>? currencyCounter;
    public BaseAnimation? showAnimation;

    private readonly List<CurrencyCounter> currencyCounters = [];
    private Node? group;
    private bool isInitialized;

    public bool IsShown { get; private set; }

    public override void Initialize(
        Dictionary<CurrencyType, int> currentResourceAmount, Dictionary<CurrencyType, int> maxResourceAmount, bool isReinitialize, bool isNeedShow)
    {
        if (isNeedShow)
        {
            showAnimation?.Show();
            IsShown = true;
        }
        if (isInitialized && !isReinitialize)
            return;
        isInitialized = true;
        currencyCounters.DestroyAllFromScene();
        group?.Destroy();
        BuildCounters(currentResourceAmount, maxResourceAmount);
    }

    public override void UpdateValue(CurrencyType resourceType, int amount) =>
        currencyCounters.Find(counter => counter.ResourceType == resourceType)?.UpdateCounter(amount);

    public override void Hide(Action? onHidden = null)
    {
        showAnimation?.Hide(callback: onHidden);
        IsShown = false;
    }

    /// <summary>Of three, the largest stands by itself, and the two others below it.</summary>
    private void BuildCounters(Dictionary<CurrencyType, int> current, Dictionary<CurrencyType, int> max)
    {
        CurrencyType? head = max.Count == CountWithHead ? max.MaxBy(static entry => entry.Value).Key : null;
        if (head is { } largest)
        {
            Add(largest, currencyRoot!);
            group = horizontalGroup!.Create(currencyRoot);
        }
        foreach (var type in max.Keys)
        {
            if (type != head)
                Add(type, head is null ? currencyRoot! : group!);
        }

        void Add(CurrencyType type, Node parent)
        {
            var counter = currencyCounter!.Create(parent);
            counter.Initialize(type, CommonObjectsData.GetCurrencyData(type).mainIcon, current.GetValueOrDefault(type), max[type], isShowLostValue);
            currencyCounters.Add(counter);
        }
    }
}

namespace Game;

/// <summary>Says what a chest holds, and how long the squad must still wait for its offer.</summary>
public class RewardedChestView : BaseWorldPositionLinkedUiElement, IInviting
{
    private const int MostItems = 2;

    /// <summary>The ring. Chests that open without an offer have their own.</summary>
    public Image? openProgressImage;

    /// <summary>Holds the amounts.</summary>
    public required Node verticalGroup;
    public ITemplate<ChestCurrencyItem> currencyItemPrefab = null!;

    /// <summary>Of two amounts, and of a single one.</summary>
    public MinMaxValue textSize = new();

    private readonly List<ChestCurrencyItem> currencyItems = [];
    private bool isInitialized;
    private Tween fillTween;

    public Image? OpenProgressImage => openProgressImage;
    public bool IsInviting { get; set; } = true;

    /// <summary>Once for each chest that it hangs over. More than two amounts would be too many to read, and are not shown.</summary>
    public void Initialize(List<BaseChest.ResourceToDrop> resourcesToDrop)
    {
        if (isInitialized)
            return;
        isInitialized = IsShowed = true;
        if (resourcesToDrop.Count > MostItems)
            return;
        foreach (var drop in resourcesToDrop)
        {
            if (drop.CurrencyType is not { } type)
                continue;
            var item = currencyItemPrefab.Create(verticalGroup);
            item.Initialize(new CurrencyValue(type, Worth(drop).ToInt()), resourcesToDrop.Count == 1 ? textSize.maxValue : textSize.minValue);
            currencyItems.Add(item);
        }
    }

    public void ChangeText(List<BaseChest.ResourceToDrop> resourcesToDrop)
    {
        foreach (var (item, drop) in currencyItems.Zip(resourcesToDrop))
            item.ChangeText((int)Worth(drop));
    }

    public static float GetCurrencyMultiplayer(CurrencyType currencyType) => currencyType switch
    {
        CurrencyType.Money => ResourcesStorage.Instance.LevelMoneyMultiplier,
        CurrencyType.Gold => ResourcesStorage.Instance.LevelGoldMultiplier,
        _ => 1,
    };

    /// <summary>The ring fills from the beginning.</summary>
    public void StartOpen(float openTime, Action callback)
    {
        fillTween.Kill();
        fillTween = Tweens.Value(this, 0f, 1f, openTime, static (view, share) => view.Show(share)).SetEase(Ease.Linear).LinkTo(Node).OnDone(callback);
    }

    public void StopOpen()
    {
        fillTween.Kill();
        Show(0);
    }

    /// <summary>Its last chest is forgotten.</summary>
    protected override void Enable()
    {
        isInitialized = false;
        IsInviting = true;
        foreach (var item in currencyItems)
            item.Node.Destroy();
        currencyItems.Clear();
        StopOpen();
    }

    protected override void Disable() => StopOpen();

    private static float Worth(BaseChest.ResourceToDrop drop) => drop.CurrencyType is { } type ? GetCurrencyMultiplayer(type) * drop.Total : 0;

    private void Show(float share) => openProgressImage?.Fill = share;
}

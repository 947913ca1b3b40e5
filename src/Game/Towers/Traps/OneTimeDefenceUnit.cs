namespace Game;

/// <summary>Sells a trap. When it is used up, it can be bought again, for the next price.</summary>
public abstract class OneTimeDefenceUnit : BaseResourceCollectorController
{
    /// <summary>The price is only shown to a squad that is near.</summary>
    public bool shouldUseShowZone;
    public CurrencyType resourceType = CurrencyType.Steel;

    /// <summary>Else it stays hidden until somebody opens it.</summary>
    public bool isInitializeOnStart = true;

    /// <summary>Of the first purchase, the second and so on; the last one stays.</summary>
    public PricesAndStackAmounts[] pricesInfo = [];
    public List<BaseVisualController> hologramControllers = [];

    private int priceIndex;
    private bool isInitialized;

    public override void Initialize()
    {
        base.Initialize();
        hologramControllers.ForEach(static hologram => hologram.Show());
        isInitialized = true;
        Node.IsOn = true;
        ChangePriceInfo(priceIndex);
        gateCurrencyPopup?.Initialize(currentResourceAmount, neededResourceAmount, isReinitialize: false, isNeedShow: true);
    }

    protected override void Start()
    {
        base.Start();
        if (isInitialized)
            return;
        if (isInitializeOnStart)
            Initialize();
        else
            Node.IsOn = false;
    }

    protected override void ResourcesSpawned()
    {
        gateCurrencyPopup?.Hide();
        PlexaController.TrackEvent("defence_obstacle_built", 0, 0, Node.Name.ToSnakeCase(), "");
        if (LevelManager.CurrentLevelSavedInfo is { } save)
            save.defenceObstacleBuildCount++;
        LevelManager.SaveCurrentLevelInfo();
        hologramControllers.ForEach(static hologram => hologram.Hide());
    }

    protected override void ShowResourceOnEntered()
    {
        if (shouldUseShowZone)
            base.ShowResourceOnEntered();
    }

    protected override void ShowResourceOnExit()
    {
        if (shouldUseShowZone)
            base.ShowResourceOnExit();
    }

    protected override void ResourceAmountChanged(int value, int addedValue)
    {
        foreach (var hologram in hologramControllers)
            hologram.ChangeFactor((float)value / neededResourceAmount[resourceType]);
    }

    /// <summary>The last one is used up.</summary>
    protected void PrepareForNewUnit()
    {
        isNeedSpawn = true;
        priceIndex = Math.Min(priceIndex + 1, pricesInfo.Length - 1);
        ChangePriceInfo(priceIndex);
        currentResourceAmount[resourceType] = 0;
        gateCurrencyPopup?.Initialize(currentResourceAmount, neededResourceAmount, isReinitialize: true, isNeedShow: true);
        foreach (var hologram in hologramControllers)
        {
            hologram.ChangeFactor(0);
            hologram.Show();
        }
    }

    private void ChangePriceInfo(int index)
    {
        neededResourceAmount[resourceType] = pricesInfo[index].price;
        StackAmount = pricesInfo[index].stackAmount;
    }
}

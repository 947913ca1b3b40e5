namespace Game.Tests;

/// <summary>A row of balances with nothing to it but what it does.</summary>
internal static class Balances
{
    private static readonly Template<BarCurrencyItem> item = new("Tests/Balance", () =>
    {
        var text = new Label("", new TextStyle(30, Colour.White));
        var image = new Image();
        var move = new LocalMoveAnimation { offset = new Vector2(0, 200), setInBegin = true };
        return new Node
        {
            Rect = new Rect(200, 60),
            Components =
            {
                move,
                new BarCurrencyItem { text = text, image = image, transformToScale = image, moveAnimation = move, flyUiCurrencyPosition = image },
            },
            Children = { text, image },
        };
    });

    /// <param name="hiding">Those that hide themselves.</param>
    public static CurrencyItemsController Open(params CurrencyType[] hiding)
    {
        foreach (var type in Enum.GetValues<CurrencyType>())
            CommonObjectsData.Instance.collectableResourcesData[type] = new() { shouldHideCurrencyBar = hiding.Contains(type) };
        var layout = new CurrencyBarSorting { currencyBarSortingType = CurrencyBarSortingType.Horizontal };
        var bar = new CurrencyItemsController { currencyItemPrefab = item, currencyBarSpawnedSortings = { layout } };
        Scenes.Active.Add(new Canvas { Components = { bar }, Children = { new Row { Components = { layout } } } });
        return bar;
    }
}

namespace Content;

/// <summary>How each kind in the game is shown, in the order of the screens.</summary>
public static class Kinds
{
    public static readonly CommonObjectsData Shipped = new()
    {
        collectableResourcesData =
        {
            [CurrencyType.Money] = new() { resourceKey = "resource_money", mainIcon = Icons.Money, notificationColor = 0xFFD23F },
            [CurrencyType.Steel] = new() { resourceKey = "resource_steel", mainIcon = Icons.Steel, notificationColor = 0xB8C4D0 },
            [CurrencyType.Gold] = new() { resourceKey = "resource_gold", mainIcon = Icons.Gold, notificationColor = 0xFFA51E },
        },
    };
}

namespace Content;

/// <summary>How each kind in the game is shown, in the order of the screens.</summary>
public static class Kinds
{
    public static readonly CommonObjectsData Shipped = new()
    {
        unitCardsData = { [PlayerUnitType.Soldier] = new() { unitKey = "unit_soldier" } },
        upgradedUnitsData = TowerSpots.Catalogue,
        collectableResourcesData =
        {
            [CurrencyType.Money] = new()
            {
                resourceKey = "resource_money", mainIcon = Icons.Money, notificationColor = 0xFFD23F, flyUiObjectPrefab = FlyingPieces.Money,
            },
            [CurrencyType.Steel] = new()
            {
                resourceKey = "resource_steel", mainIcon = Icons.Steel, notificationColor = 0xB8C4D0, flyUiObjectPrefab = FlyingPieces.Steel,
            },
            [CurrencyType.Gold] = new()
            {
                resourceKey = "resource_gold", mainIcon = Icons.Gold, notificationColor = 0xFFA51E, flyUiObjectPrefab = FlyingPieces.Gold,
                shouldHideCurrencyBar = true,
            },
            [CurrencyType.RankPoint] = new()
            {
                resourceKey = "resource_rankpoint", mainIcon = Icons.RankPoint, notificationColor = 0x7FC8FF, flyUiObjectPrefab = FlyingPieces.RankPoint,
                shouldHideCurrencyBar = true,
            },
            [CurrencyType.RewardTicket] = new()
            {
                resourceKey = "resource_rewardticket", mainIcon = Icons.Ticket, notificationColor = 0xF08A4B, flyUiObjectPrefab = FlyingPieces.Ticket,
            },
        },
    };
}

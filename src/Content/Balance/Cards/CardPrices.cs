namespace Content;

internal static class CardPrices
{
    /// <summary>Rows of a table of prices, from level 1 on: the cards and the money that a level costs, and the combat power of a card that has it.</summary>
    public static List<CardLevelInfo> ToLevels(this (int Cards, int Money, int Power)[] rows) =>
    [
        .. rows.Select(static (row, i) => new CardLevelInfo
        {
            upgradeLevelNumber = i + 1, cardsCount = row.Cards, moneyCount = row.Money, combatPower = row.Power,
        }),
    ];
}

namespace Content;

internal static class CardPrices
{
    /// <summary>Rows of a table of prices, from level 1 on: the cards and the money that a level costs, and the combat power of a card that has it.</summary>
    /// <param name="worth">of a better kind: so many times that power</param>
    public static List<CardLevelInfo> ToLevels(this (int Cards, int Money, int Power)[] rows, float worth = 1) =>
    [
        .. rows.Select((row, i) => new CardLevelInfo
        {
            upgradeLevelNumber = i + 1, cardsCount = row.Cards, moneyCount = row.Money, combatPower = (int)MathF.Round(row.Power * worth),
        }),
    ];
}

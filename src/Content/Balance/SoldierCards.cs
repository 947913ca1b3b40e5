namespace Content;

internal static class SoldierCards
{
    private static readonly (int Cards, int Money, int Power)[] levels =
    [
        (0, 0, 40), (3, 80, 48), (6, 150, 58), (10, 250, 70), (15, 400, 84),
        (22, 600, 100), (30, 850, 120), (40, 1200, 144), (55, 1650, 173), (75, 2250, 207),
    ];

    public static UnitsRemoteInfo Upgrades { get; } = new()
    {
        cardLevelInfos = [.. levels.Select(static (row, i) => new CardLevelInfo
        {
            upgradeLevelNumber = i + 1, cardsCount = row.Cards, moneyCount = row.Money, combatPower = row.Power,
        })],
        cpFactorBySkillsCount = [0.15f, 0.2f, 0.25f],
    };
}

namespace Game;

/// <summary>Values soldier cards that are given up: what their levels cost comes back, and something for their rarity.</summary>
public static class SprayUtility
{
    public static SprayUnitCard Convert(ISprayable unitCard)
    {
        var (type, upgrades) = (unitCard.CharacterType, AbTestController.CardsUpgradesByType);
        if (AbTestController.CardsSprayingByType?.Find(model => model.characterType == type) is not { } refunds || upgrades[type] is null)
            throw new InvalidOperationException("There is no CardsSprayingByType or CardsUpgradesByType value");
        var refund = refunds.cardsRefunds.Find(refund => refund.rarity == unitCard.Rarity)?.refund ?? 0;
        var levels = Enumerable.Range(1, unitCard.CardLevel).Select(level => upgrades.GetCardLevelInfoByType(type, level)).ToArray();
        return new SprayUnitCard
        {
            characterType = type, savedCardKey = unitCard.SavedCardKey, commonUnitCardData = unitCard.CommonUnitCardData,
            rarity = unitCard.Rarity, cardLevel = unitCard.CardLevel,
            upgradeCardsNeeded = refund + levels.Sum(static level => level?.cardsCount ?? 0),
            upgradePrice = levels.Skip(1).Sum(static level => level?.moneyCount ?? 0),
        };
    }
}

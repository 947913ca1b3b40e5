namespace Content;

/// <summary>What a level is worth to somebody who jumps over it. Stands beside the level on its template.</summary>
public sealed class DebugLevelBehaviour : Component
{
    /// <summary>Medals that the player holds when he has jumped to this level.</summary>
    public int rankPointsCount;

    /// <summary>Without what lies in chests.</summary>
    public int goldsCountForCompletedLevels, rankPointsForCompletedLevel = 2;
    public float moneyCoefficient = 1, chestsCoefficients = 1, rewardedChestCoefficients = 1;

    /// <summary>On average, and rounded down.</summary>
    public int MoneyCountForCompletedLevel
    {
        get
        {
            var money = 0;
            foreach (var entry in Node.Need<WaveController>().WaveInfos.SelectMany(static wave => wave.Entries))
            {
                if (entry.Entity is not Enemy enemy)
                    continue;
                var drops = enemy.resources.Where(static drop => drop.resource?.Authored.CurrencyType == CurrencyType.Money);
                money += entry.CharacterCount * drops.Sum(Average);
            }
            return (int)(moneyCoefficient * money);

            static int Average(Enemy.ResourceSettings drop) => (drop.resourceAmount.minValue + drop.resourceAmount.maxValue) / 2;
        }
    }

    public int GoldsCountForCompletedLevel => goldsCountForCompletedLevels;
    public int RankPointsForCompletedLevel => rankPointsForCompletedLevel;
    public int MoneyForOpenedChests => SumOfChests(CurrencyType.Money, chestsCoefficients);
    public int GoldForOpenedChests => SumOfChests(CurrencyType.Gold, rewardedChestCoefficients);

    protected override void Start()
    {
        if (BaseDebugWindow.IsLevelFromDebug)
            CurrencyManager.SetCurrency(CurrencyType.RankPoint, rankPointsCount, AddingType.PrefsAndUi);
        BaseDebugWindow.IsLevelFromDebug = false;
    }

    /// <summary>Each entry is rounded by itself, halves to even.</summary>
    private int SumOfChests(CurrencyType currency, float factorOfRewarded) => Node.Need<SaveBaseLevel>().ResourcesBuildings.Sum(chest =>
        chest.ResourcesToDrop.Where(drop => drop.CurrencyType == currency)
            .Sum(drop => (int)MathF.Round(drop.Total * (chest is RewardedChest ? factorOfRewarded : chestsCoefficients))));
}

using System.Text;

namespace Game;

/// <summary>For balancing: which upgrades, always the cheapest first, bring a squad and its towers to a combat power.</summary>
public sealed class CalculateCp : Component
{
    public const int MAX_CYCLES_COUNT = 50;

    /// <summary>Power of one soldier at each level, level 1 first.</summary>
    public List<int> unitCp = [];

    /// <summary>Power of one tower at each level, level 1 first.</summary>
    public List<int> towerCp = [];
    public float towerCpFactor = 1;
    public float unitCpFactor = 1;
    public int wantedCp;
    public int soldiersCount;
    public int towersCount;

    /// <summary>The plan as text.</summary>
    public string CalculateUnits()
    {
        var soldiers = new Side(new int[soldiersCount], unitCp, unitCpFactor, NextSoldierLevel);
        var towers = new Side(new int[towersCount], towerCp, towerCpFactor, NextTowerLevel);
        var power = unitCp.FirstOrDefault() * soldiersCount + towerCp.FirstOrDefault() * towersCount;
        var (money, cyclesWithoutGain) = (0, 0);
        while (power < wantedCp && cyclesWithoutGain < MAX_CYCLES_COUNT)
        {
            var (soldier, tower) = (soldiers.Cheapest(), towers.Cheapest());
            var isTowerCheaper = tower is not null && !(soldier?.Row.moneyCount <= tower.Value.Row.moneyCount);
            var (side, next) = isTowerCheaper ? (towers, tower) : (soldiers, soldier);
            var gain = next is null ? 0 : side.Upgrade(next.Value);
            money += next?.Row.moneyCount ?? 0;
            power += gain;
            if (gain <= 0)
                cyclesWithoutGain++;
        }

        var plan = new StringBuilder();
        if (power < wantedCp)
            plan.AppendLine("NOT FOUND NEEDED CP");
        plan.Append("<color=green>").AppendJoin("", soldiers.Levels.Select(level => $"unit_{level + 1} ")).Append("</color>\n<color=green>");
        plan.AppendJoin("", towers.Levels.Select(level => $"tower_{level + 1} ")).Append("</color>\n<color=green>");
        plan.Append($"spent moneys {money}\nsquadCards: {soldiers.Cards}\ntowerCards: {towers.Cards}\nresultCp:{power}</color>");
        CustomDebug.Log(plan);
        return plan.ToString();
    }

    private static CardLevelInfo? NextSoldierLevel(int levelIndex) =>
        UnitCardsInfoManager.CardsUpgradesByType[PlayerUnitType.Soldier]?.cardUpgradesInfos.Count >= levelIndex + 2
            ? UnitCardsInfoManager.GetCardLevelInfo(PlayerUnitType.Soldier, levelIndex + 2) : null;

    private static CardLevelInfo? NextTowerLevel(int levelIndex) =>
        AbTestController.TowerRemoteInfo.towerUpgradesList.FirstOrDefault()?.upgradeMultipliers.Count >= levelIndex + 2
            ? TowersInfoManager.GetCardLevelInfo(TowerUnitType.MachineGun, levelIndex + 2) : null;

    /// <summary>All soldiers, or all towers.</summary>
    private sealed class Side(int[] levels, List<int> powers, float factor, Func<int, CardLevelInfo?> nextLevel)
    {
        public int[] Levels => levels;
        public int Cards { get; private set; }

        /// <summary>Null when none can rise any more.</summary>
        public (int Index, CardLevelInfo Row)? Cheapest()
        {
            (int Index, CardLevelInfo Row)? cheapest = null;
            for (var i = 0; i < levels.Length; i++)
            {
                if (levels[i] + 1 < powers.Count && nextLevel(levels[i]) is { } row && !(row.moneyCount >= cheapest?.Row.moneyCount))
                    cheapest = (i, row);
            }
            return cheapest;
        }

        public int Upgrade((int Index, CardLevelInfo Row) next)
        {
            var level = ++levels[next.Index];
            Cards += next.Row.cardsCount;
            return (int)(factor * (powers[level] - powers[level - 1]));
        }
    }
}

namespace Content;

/// <summary>The cheapest upgrades that lead to a combat power, for plain soldiers and machine guns, as the balance has them now.</summary>
public sealed class UpgradesPlanTab : DebugTab
{
    private const int MostOfEach = 9;

    private readonly TextField power = new("combat power"), soldiers = new("soldiers"), towers = new("towers");
    private readonly Label answer = Sheet.Words();

    public UpgradesPlanTab() => Add(
        Sheet.Caption("The cheapest upgrades that lead to"), Sheet.Line(power, soldiers, towers), Sheet.Key("Plan them", () => answer.Text = Plan()), answer);

    private string Plan()
    {
        var levels = Enumerable.Range(1, UnitCardsInfoManager.GetMaxUpgradeLevel(PlayerUnitType.Soldier));
        return new CalculateCp
        {
            wantedCp = power.Text.ToInt(),
            soldiersCount = Math.Clamp(soldiers.Text.ToInt(), 0, MostOfEach),
            towersCount = Math.Clamp(towers.Text.ToInt(), 0, MostOfEach),
            unitCp = [.. levels.Select(static level => UnitCardsInfoManager.GetCombatPower(PlayerUnitType.Soldier, level, RarityType.Common))],
            towerCp = [.. levels.Select(static level => TowersInfoManager.GetCardLevelInfo(TowerUnitType.MachineGun, level)?.combatPower ?? 0)],
        }.CalculateUnits();
    }
}

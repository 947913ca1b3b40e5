using System.Globalization;

namespace Game;

/// <summary>Damage that towers do: all of them, or those of one kind.</summary>
public class DamageEnemyByTowerTaskState : SpotsTaskState
{
    public override string GetDescription(string pattern) => string.Format(CultureInfo.InvariantCulture, pattern, Goal, TaskInfo.towerType);

    protected override void Watch(UpgradedTowerController spot)
    {
        if (!IsMeant(spot))
            return;
        spot.OnSpawned += Spot_OnSpawned;
        if (spot.SpawnedUnit.Exists())
            WatchDamage(spot.SpawnedUnit);
    }

    protected override void Forget(UpgradedTowerController spot)
    {
        spot.OnSpawned -= Spot_OnSpawned;
        if (spot.SpawnedUnit.Exists())
            ForgetDamage(spot.SpawnedUnit);
    }

    protected virtual bool IsMeant(UpgradedTowerController spot) =>
        TaskInfo.taskApproximation == TaskApproximation.Any || spot.upgradedUnitType == TaskInfo.towerType;

    /// <summary>Also for a unit that is watched already.</summary>
    protected void WatchDamage(BaseUnit unit)
    {
        ForgetDamage(unit);
        unit.OnCausedDamage += Unit_OnCausedDamage;
    }

    protected void ForgetDamage(BaseUnit unit) => unit.OnCausedDamage -= Unit_OnCausedDamage;

    private void Spot_OnSpawned(UpgradedTowerController spot, BaseUnit tower) => WatchDamage(tower);

    /// <summary>Comes before the hit, which a shield may stop.</summary>
    private void Unit_OnCausedDamage(BaseUnit enemy, float damage)
    {
        if (enemy.CanBeHurt)
            Add(damage);
    }
}

namespace Player;

/// <summary>What is worth a walk while no enemy is near: prices that can be paid, pickups, chests, and whoever wants to join.</summary>
internal sealed partial class Commander
{
    /// <summary>Of the base's health, below which it can be repaired for an advertisement by whoever stands there.</summary>
    private const float IsOfferedRepairBelow = 0.5f;

    private bool TryMend(SaveBaseLevel level)
    {
        var home = level.MainBase;
        return temper.TakesOffers && enemies.Count == 0 && home.CurrentHealthFactor < IsOfferedRepairBelow && IsWorthIt(home)
            && Take(Aim.Mend, home, Beside(home.Node.Position, home.Node.Position));
    }

    private bool TryPay(SaveBaseLevel level, Vector3 squad)
    {
        UpgradedTowerController? best = null;
        var least = Steel;
        foreach (var spot in level.UpgradedDefenceUnits)
        {
            if (IsWorthIt(spot) && Price(spot) is { } price && price <= least && Nearest(spot.Node.Position) > SafeFromEnemies)
                (best, least) = (spot, price);
        }
        return best is not null && Take(Aim.Pay, best, (best.transferResourcesZone?.Node ?? best.Node).Position);
    }

    private bool TryCollect(Vector3 squad)
    {
        var best = (Resource?)null;
        var least = float.MaxValue;
        foreach (var resource in ResourcesStorage.Instance.Resources)
        {
            var at = resource.Node.Position;
            var distance = Vector3.DistanceSquared(at, squad);
            if (distance < least && IsKnown(resource) && IsWorthIt(resource) && Nearest(at) > SafeFromEnemies)
                (best, least) = (resource, distance);
        }
        return best is not null && Take(Aim.Collect, best, best.Node.Position);
    }

    private bool TryOpen(Vector3 squad)
    {
        var friends = Scenes.FindAll<Volunteer>().Where(friend => !friend.IsOpened && IsWorthIt(friend) && IsKnown(friend));
        var best = Scenes.FindAll<BaseChest>().Where(IsWanted).Concat<Component>(friends).MinBy(thing => Ways.Distance(thing.Node.Position, squad));
        return best is not null && Take(Aim.Open, best, best.Node.Position);
    }

    private bool IsWanted(BaseChest chest)
    {
        var isShut = chest is RewardedChest ? temper.TakesOffers : chest is not ResourcesBuilding { IsOpened: true };
        return isShut && IsWorthIt(chest) && IsKnown(chest);
    }

    /// <summary>The way to it may lead out of its sight.</summary>
    private bool IsKnown(Component thing) => thing == this.thing || Eyes.See(thing.Node.Position);

    private bool IsWorthIt(Component thing) => !givenUp.TryGetValue(thing, out var when) || Clock.Seconds - when > TriesAgain;

    private bool Take(Aim aim, Component thing, Vector3 place)
    {
        if (this.thing != thing)
        {
            chosen = arrived = Clock.Seconds;
            walk.Turn();
        }
        this.aim = aim;
        this.thing = thing;
        this.place = place;
        return true;
    }

    /// <summary>What the sign over the place says; null if it asks for nothing.</summary>
    private static int? Price(UpgradedTowerController spot)
    {
        if (!spot.Node.IsActive || spot.IsLockUpgrade || spot.isRewarded || spot.IsSpawned && spot.IsFullUpgraded)
            return null;
        var price = spot.neededResourceAmount.GetValueOrDefault(CurrencyType.Steel) - spot.currentResourceAmount.GetValueOrDefault(CurrencyType.Steel);
        return price > 0 ? price : null;
    }
}

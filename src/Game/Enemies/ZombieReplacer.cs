namespace Game;

/// <summary>Which zombie an enemy comes back as.</summary>
public sealed class ZombieReplacer : SettingsAssetSingleton<ZombieReplacer>
{
    public Dictionary<ITemplate<BaseUnit>, ITemplate<BaseUnit>> zombieByUnit = [];

    /// <summary>An enemy that has no zombie of his own gets any; without any he stays who he is.</summary>
    public static ITemplate<BaseUnit> TryGetZombieUnit(ITemplate<BaseUnit> unit)
    {
        var zombies = Instance?.zombieByUnit;
        if (zombies is null or { Count: 0 })
            return unit;
        return zombies.TryGetValue(unit, out var own) ? own : zombies.Values.ElementAt(Dice.Game.Between(0, zombies.Count));
    }
}

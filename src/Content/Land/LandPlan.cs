namespace Content;

/// <summary>
/// What somebody wants of a level's land. The map's roads, the yard of the base and flat ground round all build spots come by themselves,
/// and nature fills the rest from the seed.
/// </summary>
public sealed record LandPlan(string Name, BattleMap Map, Biome Biome) : IAsset
{
    public int Seed { get; init; } = 1;

    /// <summary>Of the roads on which the enemy comes.</summary>
    public float RoadWidth { get; init; } = 3.8f;

    /// <summary>Roads and footpaths on which nobody fights.</summary>
    public Way[] Paths { get; init; } = [];

    public Way[] Rivers { get; init; } = [];
    public Lake[] Lakes { get; init; } = [];

    /// <summary>The squad may come by boat.</summary>
    public bool IsSailed { get; init; }
    public Rise[] Rises { get; init; } = [];

    /// <summary>Flat places without trees, beside those that the map needs.</summary>
    public Circle[] Clearings { get; init; } = [];

    /// <summary>Where a road crosses water on a bridge of its own, and no planks come by themselves.</summary>
    public Circle[] OwnBridges { get; init; } = [];

    /// <summary>Full of flowers, or whatever grows there instead.</summary>
    public Circle[] Meadows { get; init; } = [];

    public Plot[] Plots { get; init; } = [];
    public Hedgerow[] Hedgerows { get; init; } = [];

    /// <summary>The one thing by which players remember the level, and all smaller ones.</summary>
    public Thing[] Things { get; init; } = [];

    /// <summary>What falls or flies through the air.</summary>
    public Template<EffectHandler>? Weather { get; init; }

    public override string ToString() => Name;

    public Plot? PlotAt(float x, float z)
    {
        foreach (var plot in Plots)
        {
            if (plot.Contains(x, z))
                return plot;
        }
        return null;
    }

    /// <summary>A tower can rise there, with a ring round it.</summary>
    public bool IsBuildSpot(float x, float z)
    {
        foreach (var spot in Map.Spots)
        {
            if (Vector2.Distance(spot, new Vector2(x, z)) < BattleMap.PadRadius)
                return true;
        }
        return false;
    }

    /// <summary>Ice, on which one can walk.</summary>
    public bool IsFrozen(float x, float z)
    {
        foreach (var lake in Lakes)
        {
            if (lake.IsFrozen && lake.Distance(x, z) < IceSheet.Shore / 2)
                return true;
        }
        return false;
    }

    /// <summary>Things stand on top of the hill that they are put on.</summary>
    public float HeightOf(in Thing thing)
    {
        var steps = 0;
        foreach (var rise in Rises)
        {
            if (Vector2.Distance(thing.At, new Vector2(rise.X, rise.Z)) < rise.Radius - 1)
                steps = Math.Max(steps, rise.Steps);
        }
        return steps * Terrain.Step;
    }
}

/// <summary>A round place.</summary>
public readonly record struct Circle(float X, float Z, float Radius);

/// <summary>A hill with a flat top, so many steps high, with rock faces.</summary>
public readonly record struct Rise(float X, float Z, float Radius, int Steps = 1);

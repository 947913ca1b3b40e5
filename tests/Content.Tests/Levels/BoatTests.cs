namespace Content.Tests;

/// <summary>Boats that bring enemies.</summary>
public class BoatTests
{
    /// <summary>Metres between the places of a hull that are looked at.</summary>
    private const float Step = 0.25f;

    /// <summary>In all levels they sail past whatever stands in the water, and where they land, their middle and all behind it still float.</summary>
    [Fact]
    public void BoatsSailOnOpenWaterAndRunAshoreWithTheirBowAlone()
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1 });
        var faults = Campaign.Paths.Select(static path => Campaign.Find(path)!).SelectMany(FindFaults).ToList();
        Assert.True(faults.Count == 0, string.Join("; ", faults));
    }

    private static IEnumerable<string> FindFaults(LevelPlan plan)
    {
        var level = plan.ToTemplate().Build();
        var boats = level.GetAllBelow<LandingBoatUnit>(alsoInactive: true).DistinctBy(static boat => boat.endBoatPlace.LocalPosition).ToArray();
        if (boats.Length == 0)
            yield break;
        var terrain = new Terrain(plan.Land, new Vector2(-40, 0), new Vector2(80, plan.Land.Map.End));
        var things = plan.Ground.Things.Select(Place).Append(level).SelectMany(static thing => thing.GetAllBelow<ModelView>(alsoInactive: true))
            .Where(static thing => thing.Get<LandingBoatUnit>() is null && thing.Node.WorldScale.X > 0).ToArray();
        var (low, high) = TransportFigures.LandingBoat.Model.Bounds;
        foreach (var boat in boats)
        {
            var shore = boat.endBoatPlace.LocalPosition;
            var way = shore - boat.Node.LocalPosition;
            boat.Node.Forward = way;
            var wake = Places(low, high with { Z = way.Length() }).Select(boat.Node.ToWorldPoint).ToArray();
            var bow = Places(low with { Z = way.Length() }, high with { Z = way.Length() + high.Z }).Select(boat.Node.ToWorldPoint);
            foreach (var thing in things.Where(thing => wake.Concat(bow).Any(place => Covers(thing, place))))
                yield return $"{plan.Name}: the boat that lands at {shore} runs into {thing.Node.Name} at {thing.Node.Position}";
            if (wake.Max(place => terrain.Shore(place.X, place.Z)) is var dry and > 0)
                yield return $"{plan.Name}: the boat that lands at {shore} drives {dry:0.0} m over land";
        }
    }

    private static Node Place(Thing thing)
    {
        var node = thing.What.Build();
        (node.LocalPosition, node.LocalRotation) = (new Vector3(thing.X, 0, thing.Z), Turning.FromYaw(thing.Yaw));
        node.LocalScale *= thing.Scale;
        return node;
    }

    private static IEnumerable<Vector3> Places(Vector3 low, Vector3 high)
    {
        for (var x = low.X; x <= high.X; x += Step)
        {
            for (var z = low.Z; z <= high.Z; z += Step)
                yield return new Vector3(x, 0, z);
        }
    }

    private static bool Covers(ModelView thing, Vector3 place)
    {
        var (low, high) = thing.Model!.Bounds;
        var local = thing.Node.ToLocalPoint(place);
        return local.X > low.X && local.X < high.X && local.Z > low.Z && local.Z < high.Z;
    }
}

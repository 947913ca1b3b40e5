namespace Content.Tests;

public class RaidTests
{
    /// <summary>Half of somebody, and of a tower on its spot.</summary>
    private const float Shoulder = 0.4f, Tower = 1.5f;

    /// <summary>Whoever comes down beside the road finds free ground there, and a free way to the road.</summary>
    [Fact]
    public void NobodyWalksOutOfAWall()
    {
        var raids = Campaign.Paths.Select(static path => Campaign.Find(path)!).Where(static level => level.Raid is not null).ToArray();
        var faults = raids.SelectMany(level => level.Raid!.Places.SelectMany(place => FindFaults(level, new Vector2(place.X, place.Z))));
        Assert.NotEmpty(raids);
        Assert.Equal("", string.Join("; ", faults));
    }

    private static IEnumerable<string> FindFaults(LevelPlan level, Vector2 place)
    {
        var spread = new Vector2(Raid.Spread.X, Raid.Spread.Z).Length();
        var road = level.Land.Map.Join(place).Point;
        (string Name, Vector2 At, float Radius)[] solid =
        [
            .. level.Land.Things.Select(static thing => (thing.What.Name, thing.At, thing.Radius)),
            .. level.Land.Map.Spots.Take(level.Towers.Length).Select(static spot => ("tower", spot, Tower)),
            .. level.Chests.Select(static chest => ("chest", new Vector2(chest.X, chest.Z), 0.7f)),
            .. level.Land.Lakes.Where(static lake => !lake.IsFrozen).Select(static lake => ("lake", new Vector2(lake.X, lake.Z), lake.Radius)),
        ];
        foreach (var (name, at, radius) in solid)
        {
            if (Vector2.Distance(at, place) < radius + spread + Shoulder)
                yield return $"{name} where somebody lands at {place} in {level.Name}";
            var along = Math.Clamp(Vector2.Dot(at - place, road - place) / Vector2.DistanceSquared(road, place), 0, 1);
            if (Vector2.Distance(at, Vector2.Lerp(place, road, along)) < radius + Shoulder)
                yield return $"{name} between {place} and the road in {level.Name}";
        }
    }
}

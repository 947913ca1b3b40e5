namespace Content.Tests;

public class LandTests
{
    private const float RoadHalf = 1.7f, SpotRadius = 1.8f;

    public static TheoryData<LandPlan> Plans
    {
        get
        {
            AllContent.Register();
            return [.. Assets.All<LandPlan>()];
        }
    }

    /// <summary>Whoever moves a fence into the enemy's way or onto a build spot hears of it here.</summary>
    [Theory, MemberData(nameof(Plans), DisableDiscoveryEnumeration = true)]
    public void NothingStandsInTheWay(LandPlan plan)
    {
        foreach (var thing in plan.Things)
        {
            var name = $"{thing.What.Name} at {thing.At} in {plan.Name}";
            var room = MathF.Min(thing.Radius, thing.What.Sample.GetBelow<BoxCollider>() is { } box ? MathF.Min(box.Size.X, box.Size.Z) / 2 : 1);
            Assert.All(plan.Map.Lanes.SelectMany(lane => new Way(0, lane).Stretches()), stretch =>
                Assert.True(Distance(thing.At, stretch.From, stretch.To) > RoadHalf + room, $"{name} stands in the enemy's road."));
            Assert.All(plan.Map.Spots, spot => Assert.True(Vector2.Distance(spot, thing.At) > SpotRadius + room, $"{name} stands on the build spot {spot}."));
        }
    }

    /// <summary>The lead point is a ball on rails: from the start it must reach every build spot, and never leave the land.</summary>
    [Theory, MemberData(nameof(Plans), DisableDiscoveryEnumeration = true)]
    public void TheSquadReachesAllSpotsAndNothingBeyond(LandPlan plan)
    {
        App.Reset(new AppOptions { Seed = 1 });
        Scenes.Active.Add(new Node("Land") { Components = { new Land(plan) } });
        var reached = Reach(BattleMap.Start);
        Assert.All(plan.Map.Spots, spot =>
            Assert.True(reached.Any(place => Vector2.Distance(place, spot) < 2), $"Nobody comes to the build spot {spot} of {plan.Name}."));
        Assert.All(reached, place => Assert.True(MathF.Abs(place.X) < 22 && place.Y > -14 && place.Y < plan.Map.End,
            $"{plan.Name} has a hole in its rails near {place}."));
    }

    /// <summary>Steps of a metre, as far as nothing solid stands between.</summary>
    private static HashSet<Vector2> Reach(Vector2 start)
    {
        const uint Solid = 1u << Layer.Rail | 1u << Layer.Obstacle | 1u << Layer.Scenery;
        var reached = new HashSet<Vector2> { start };
        var waiting = new Queue<Vector2>([start]);
        while (waiting.TryDequeue(out var from) && reached.Count < 6000)
        {
            foreach (var step in (ReadOnlySpan<Vector2>)[new(1, 0), new(-1, 0), new(0, 1), new(0, -1)])
            {
                var to = from + step;
                if (!reached.Contains(to) && Physics.IsFree(Up(from), Up(to), Solid))
                {
                    reached.Add(to);
                    waiting.Enqueue(to);
                }
            }
        }
        return reached;

        static Vector3 Up(Vector2 place) => new(place.X, 0.4f, place.Y);
    }

    private static float Distance(Vector2 point, Vector2 from, Vector2 to)
    {
        var along = to - from;
        var share = Math.Clamp(Vector2.Dot(point - from, along) / MathF.Max(along.LengthSquared(), 1e-6f), 0, 1);
        return Vector2.Distance(point, from + along * share);
    }
}

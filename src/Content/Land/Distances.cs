namespace Content;

/// <summary>How far a place is from what a plan draws on the map. All are below 0 inside.</summary>
internal static class Distances
{
    private const float Far = 40;

    /// <summary>
    /// Metres of flat ground beside the enemy's roads and other paths, round build spots and beside the base:
    /// the squad must get past on every side, or it is locked in.
    /// </summary>
    private const float Verge = 2.1f, PathVerge = 1, SpotRadius = 3.6f, YardVerge = 4.2f, IceVerge = 1.2f;

    /// <summary>Metres between two build spots from which one walks straight to the other, and on both sides of that way.</summary>
    private const float Neighbours = 10, WayVerge = 1.5f;

    private static readonly Way yard = new(5.2f, new Vector2(0, -2), new Vector2(0, 7));

    public static Func<float, float, float> ToRoads(LandPlan plan)
    {
        var ways = new List<Stretch>();
        foreach (var lane in plan.Map.Lanes)
            Add(ways, RoadOf(plan, lane), 0);
        foreach (var path in plan.Paths)
            Add(ways, path, 0);
        Add(ways, yard, 0);
        return Nearest(ways);
    }

    public static Func<float, float, float> ToWater(LandPlan plan)
    {
        var rivers = new List<Stretch>();
        foreach (var river in plan.Rivers)
            Add(rivers, river, 0);
        var toRiver = Nearest(rivers);
        var lakes = plan.Lakes;
        return (x, z) =>
        {
            var nearest = toRiver(x, z);
            foreach (var lake in lakes)
                nearest = MathF.Min(nearest, lake.Distance(x, z));
            return nearest;
        };
    }

    /// <summary>Where soldiers walk and towers rise. Water is no such place, but for the roads that cross it.</summary>
    public static Func<float, float, float> ToOpenGround(LandPlan plan)
    {
        var ways = new List<Stretch>();
        foreach (var lane in plan.Map.Lanes)
            Add(ways, RoadOf(plan, lane), Verge);
        foreach (var path in plan.Paths)
            Add(ways, path, PathVerge);
        Add(ways, yard, YardVerge);
        foreach (var spot in plan.Map.Spots)
            ways.Add(new Stretch(spot, spot, SpotRadius));
        foreach (var (from, to) in plan.Map.Spots.SelectMany(from => plan.Map.Spots.Select(to => (from, to))))
        {
            if (from.Y < to.Y && Vector2.Distance(from, to) < Neighbours)
                ways.Add(new Stretch(from, to, WayVerge));
        }
        foreach (var clearing in plan.Clearings)
            ways.Add(new Stretch(new Vector2(clearing.X, clearing.Z), new Vector2(clearing.X, clearing.Z), clearing.Radius));
        foreach (var lake in plan.Lakes.Where(static lake => lake.IsFrozen))
        {
            var half = new Vector2(0, MathF.Max(0, lake.Stretch - 1) * lake.Radius);
            ways.Add(new Stretch(new Vector2(lake.X, lake.Z) - half, new Vector2(lake.X, lake.Z) + half, lake.Radius + IceVerge));
        }
        var toOpen = Nearest(ways);
        return (x, z) => toOpen(x, z) + (Noise.At(x * 0.45f + plan.Seed, z * 0.45f) - 0.5f) * 1.2f;
    }

    /// <summary>Things that stand on the plain want it flat, and so do fields.</summary>
    public static Func<float, float, float> ToThings(LandPlan plan)
    {
        var places = new List<Stretch>();
        foreach (var thing in plan.Things)
        {
            if (plan.HeightOf(thing) == 0)
                places.Add(new Stretch(thing.At, thing.At, thing.Radius));
        }
        foreach (var plot in plan.Plots)
        {
            var half = MathF.Max(0, plot.Depth - plot.Width) / 2;
            places.Add(new Stretch(plot.ToWorld(0, -half), plot.ToWorld(0, half), plot.Width / 2));
        }
        return Nearest(places);
    }

    /// <summary>The road goes on behind the place where the enemy appears, out of the picture.</summary>
    public static Way RoadOf(LandPlan plan, Vector2[] lane) => new(plan.RoadWidth, [lane[0] + Vector2.Normalize(lane[0] - lane[1]) * 30, .. lane]);

    private static void Add(List<Stretch> to, Way way, float verge)
    {
        foreach (var (from, end) in way.Stretches())
            to.Add(new Stretch(from, end, way.Width / 2 + verge));
    }

    private static Func<float, float, float> Nearest(List<Stretch> stretches)
    {
        var all = stretches.ToArray();
        return (x, z) =>
        {
            var nearest = Far;
            foreach (var stretch in all)
                nearest = MathF.Min(nearest, stretch.Distance(new Vector2(x, z)));
            return nearest;
        };
    }

    private readonly record struct Stretch(Vector2 From, Vector2 To, float HalfWidth)
    {
        public float Distance(Vector2 point)
        {
            var along = To - From;
            var length = along.LengthSquared();
            var share = length > 0 ? Math.Clamp(Vector2.Dot(point - From, along) / length, 0, 1) : 0;
            return Vector2.Distance(point, From + along * share) - HalfWidth;
        }
    }
}

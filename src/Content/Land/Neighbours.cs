namespace Content;

/// <summary>Plans the country round a battlefield from its seed: fields, farms, lakes and hills, as many as its region has.</summary>
internal sealed class Neighbours
{
    /// <summary>Metres between two places where there may be something.</summary>
    private const float Step = 14;

    /// <summary>Metres that the battlefield's own piece of land reaches to either side, and up to which it must not change.</summary>
    private const float Battlefield = 25, Border = 3;

    private readonly LandPlan plan;
    private readonly Random random;
    private readonly List<Plot> plots = [];
    private readonly List<Lake> lakes = [];
    private readonly List<Rise> rises = [];
    private readonly List<Thing> things = [];
    private readonly Func<float, float, float> toRoads, toWater;

    private Neighbours(LandPlan plan)
    {
        this.plan = plan = plan with { Rivers = Array.ConvertAll(plan.Rivers, GoOn) };
        random = new Random(plan.Seed);
        toRoads = Distances.ToRoads(plan);
        toWater = Distances.ToWater(plan);
    }

    /// <summary>The whole country. On the battlefield it is the same as in the plan.</summary>
    public static LandPlan Of(LandPlan plan)
    {
        var neighbours = new Neighbours(plan);
        for (var z = -26f; z < plan.Map.End + 36; z += Step)
        {
            foreach (var x in (ReadOnlySpan<float>)[-51, -36, 36, 51])
                neighbours.Settle(x + neighbours.Between(-2, 2), z + neighbours.Between(-3, 3));
        }
        return neighbours.plan with
        {
            Plots = [.. plan.Plots, .. neighbours.plots], Lakes = [.. plan.Lakes, .. neighbours.lakes],
            Rises = [.. plan.Rises, .. neighbours.rises], Things = [.. plan.Things, .. neighbours.things],
        };
    }

    /// <summary>Rivers flow on where the battlefield's own piece of land ends.</summary>
    private static Way GoOn(Way river)
    {
        var points = river.Points;
        return river with { Points = [Beyond(points[0], points[1]), .. points, Beyond(points[^1], points[^2])] };

        static Vector2 Beyond(Vector2 end, Vector2 before) => end + Vector2.Normalize(end - before) * 60;
    }

    private void Settle(float x, float z)
    {
        var room = MathF.Min(MathF.Abs(x) - Battlefield - Border, MathF.Min(toRoads(x, z), toWater(x, z)) - 2);
        if (room < 4)
            return;
        var biome = plan.Biome;
        var choice = random.NextSingle();
        if (choice < 0.45f && biome.Fields.Length > 0)
        {
            var side = MathF.Min(room * 1.3f, Between(8, 12));
            plots.Add(new Plot(x, z, side, side * Between(0.8f, 1), Between(-14, 14), biome.Fields[random.Next(biome.Fields.Length)]));
        }
        else if (choice < 0.65f && biome.Sights.Length > 0)
            things.Add(new Thing(biome.Sights[random.Next(biome.Sights.Length)], x, z, 180 + Between(-40, 40), Between(0.85f, 1)));
        else if (choice < 0.78f)
            lakes.Add(new Lake(x, z, MathF.Min(room, Between(3.5f, 5.5f)), Between(0.8f, 1.2f)));
        else if (choice < 0.92f)
            rises.Add(new Rise(x, z, MathF.Min(room, Between(4, 6)), random.Next(1, 4)));
    }

    private float Between(float low, float high) => float.Lerp(low, high, random.NextSingle());
}

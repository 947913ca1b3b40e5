namespace Content;

/// <summary>
/// The country round the battlefield. Nobody gets there, but wide and tall windows show it. It comes piece by piece, the nearest first.
/// </summary>
public sealed class Outskirts
{
    /// <summary>Metres to either side and down the road to which a window of 21:9 can see.</summary>
    private const float East = 66, South = -34;

    /// <summary>Metres beyond the enemy's end that a window of 9:21 sees.</summary>
    private const float Beyond = 42;

    /// <param name="standing">on the battlefield; all that stands here is added</param>
    internal Outskirts(LandPlan battlefield, Standing standing)
    {
        var plan = Neighbours.Of(battlefield);
        Things = plan.Things[battlefield.Things.Length..];
        foreach (var thing in Things)
            standing.Add(thing.At, thing.Radius);
        var models = Country.ModelsOf(Things).Concat(plan.Plots.SelectMany(static plot => plot.Crops)).Distinct().ToArray();
        Task last = Task.Run(() => Parallel.ForEach(models, static model => model.Prepare()));
        var tracts = new List<Task<Tract>>();
        foreach (var (corner, size) in Areas(plan.Map.End))
        {
            var before = last;
            var seed = plan.Seed + tracts.Count + 1;
            var tract = Task.Run(async () =>
            {
                await before; // as it changes what stands where
                return new Tract(plan, corner, size, standing, seed);
            });
            tracts.Add(tract);
            last = tract;
        }
        Tracts = tracts;
    }

    public IReadOnlyList<Task<Tract>> Tracts { get; }

    /// <summary>What people have left there.</summary>
    public IReadOnlyList<Thing> Things { get; }

    /// <summary>Both sides in three pieces each, then what lies behind the enemy and behind the base.</summary>
    internal static IEnumerable<(Vector2 Corner, Vector2 Size)> Areas(float end)
    {
        const float Battlefield = 25;
        var width = East - Battlefield;
        foreach (var (south, north) in new (float, float)[] { (8, 50), (50, end + Beyond), (South, 8) })
        {
            var size = new Vector2(width, north - south);
            yield return (new Vector2(-East, south), size);
            yield return (new Vector2(Battlefield, south), size);
        }
        yield return (new Vector2(-Battlefield, end + 20), new Vector2(Battlefield * 2, Beyond - 20));
        yield return (new Vector2(-Battlefield, South), new Vector2(Battlefield * 2, -18 - South));
    }
}

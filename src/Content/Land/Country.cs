namespace Content;

/// <summary>A land: the battlefield with what an upright window shows beside it, and the country all round, for wider and taller ones.</summary>
public sealed class Country
{
    private static readonly Lock door = new();
    private static (LandPlan Plan, Task<Country> Made)? last;

    private readonly LandPlan plan;
    private readonly Standing standing = new();
    private Outskirts? outskirts;

    private Country(LandPlan plan, Model[] models)
    {
        this.plan = plan;
        // So that the first picture need not wait for them.
        var meshes = Task.Run(() => Parallel.ForEach(models, static model => model.Prepare()));
        foreach (var thing in plan.Things)
            standing.Add(thing.At, thing.Radius);
        Battlefield = new Tract(plan, new Vector2(-25, -18), new Vector2(50, plan.Map.End + 38), standing, plan.Seed);
        meshes.Wait();
    }

    public Tract Battlefield { get; }

    /// <summary>Made from the moment on in which somebody first asks for it: the battle can begin without it.</summary>
    public Outskirts Outskirts => outskirts ??= new Outskirts(plan, standing);

    public static Country Of(LandPlan plan) => Prepare(plan).GetAwaiter().GetResult();

    /// <summary>
    /// Begins to make it on other threads. Whoever knows which level comes next calls this while the player still looks at something else.
    /// The last one is kept, since levels are played again.
    /// </summary>
    public static Task<Country> Prepare(LandPlan plan)
    {
        lock (door)
        {
            if (last is not { } known || known.Plan != plan)
            {
                var models = ModelsOf(plan);
                last = known = (plan, Task.Run(() => new Country(plan, models)));
            }
            return known.Made;
        }
    }

    private static Model[] ModelsOf(LandPlan plan)
    {
        var biome = plan.Biome;
        var crops = plan.Plots.SelectMany(static plot => plot.Crops).ToArray();
        return
        [
            .. biome.Plants.Concat(crops).Concat(plan.Hedgerows.Select(static row => row.What)).Select(QuietPlants.Of),
            biome.Pebbles, biome.Tuft, biome.Flowers, .. crops, .. ModelsOf(plan.Things),
        ];
    }

    internal static IEnumerable<Model> ModelsOf(IEnumerable<Thing> things)
    {
        var views = new List<ModelView>();
        foreach (var thing in things)
            thing.What.Sample.GetAllBelow(views, alsoInactive: true);
        return views.Select(static view => view.Model);
    }
}

namespace Content;

/// <summary>A finished land: everything that can be worked out away from the running game.</summary>
public sealed class Country
{
    private static readonly Lock door = new();
    private static (LandPlan Plan, Task<Country> Made)? last;

    private Country(LandPlan plan, Model[] models)
    {
        // So that the first picture need not wait for them.
        var meshes = Task.Run(() => Parallel.ForEach(models, static model => model.Prepare()));
        var dabs = Task.Run(() => Dabs.For(plan.Biome.Roads));
        Terrain = new Terrain(plan);
        var standing = new Standing();
        foreach (var thing in plan.Things)
            standing.Add(thing.At, thing.Radius);
        Plants = new Planter(plan, Terrain, standing).Grow();
        var mesh = Task.Run(() => GroundMesh.Build(Terrain, plan.Biome.Cliff));
        Ground = new Ground
        {
            Map = GroundPainter.Map(plan, Terrain, new Shade(Terrain, standing)),
            Dabs = dabs.Result,
            Mesh = mesh.Result,
            Water = GroundMesh.Water(Terrain),
            Area = new Vector4(Terrain.Corner, Terrain.Size.X, Terrain.Size.Y),
            Colours = plan.Biome.Colours,
        };
        meshes.Wait();
    }

    public Terrain Terrain { get; }
    public Ground Ground { get; }
    public IReadOnlyList<Plant> Plants { get; }

    /// <summary>Begins to make it on other threads. Whoever knows which level comes next calls this while the player still looks at something else.</summary>
    public static void Prepare(LandPlan plan) => _ = Begin(plan);

    /// <summary>The last one is kept, since levels are played again.</summary>
    public static Country Of(LandPlan plan) => Begin(plan).GetAwaiter().GetResult();

    private static Task<Country> Begin(LandPlan plan)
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
        var views = new List<ModelView>();
        foreach (var thing in plan.Things)
            thing.What.Sample.GetAllBelow(views, alsoInactive: true);
        return
        [
            .. biome.Trees, .. biome.Stones, biome.Bush, biome.Crag, biome.Pebbles, biome.Tuft, biome.Flowers,
            .. plan.Plots.SelectMany(static plot => plot.Crops),
            .. plan.Hedgerows.Select(static row => row.What), .. views.Select(static view => view.Model),
        ];
    }
}

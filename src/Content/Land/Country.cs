namespace Content;

/// <summary>A finished land: everything that can be worked out away from the running game.</summary>
public sealed class Country
{
    public Country(LandPlan plan)
    {
        Terrain = new Terrain(plan);
        var standing = new Standing();
        foreach (var thing in plan.Things)
            standing.Add(thing.At, thing.Radius);
        Plants = new Planter(plan, Terrain, standing).Grow();
        Ground = new Ground
        {
            Mesh = GroundMesh.Build(Terrain, plan.Biome.Cliff),
            Water = GroundMesh.Water(Terrain),
            Area = new Vector4(Terrain.Corner, Terrain.Size.X, Terrain.Size.Y),
            Map = GroundPainter.Map(plan, Terrain, new Shade(Terrain, standing)),
            Dabs = Dabs.Map,
            Colours = plan.Biome.Colours,
        };
    }

    public Terrain Terrain { get; }
    public Ground Ground { get; }
    public IReadOnlyList<Plant> Plants { get; }
}

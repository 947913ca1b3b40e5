namespace Content;

/// <summary>A rectangular piece of a land with all that grows there, worked out away from the running game.</summary>
public sealed class Tract
{
    /// <param name="corner">the one with the least x and z, in whole metres</param>
    /// <param name="standing">what stands there already, also beyond the edges; all that grows is added</param>
    internal Tract(LandPlan plan, Vector2 corner, Vector2 size, Standing standing, int seed)
    {
        var dabs = Task.Run(() => Dabs.For(plan.Biome.Roads));
        Terrain = new Terrain(plan, corner, size);
        Plants = new Planter(plan, Terrain, standing, new Random(seed)).Grow().ConvertAll(
            plant => Terrain.Beyond(plant.At.X, plant.At.Z) > 0 ? plant with { Model = QuietPlants.Of(plant.Model) } : plant);
        var mesh = Task.Run(() => GroundMesh.Build(Terrain, plan.Biome.Cliff));
        Ground = new Ground
        {
            Map = GroundPainter.Map(plan, Terrain, new Shade(Terrain, standing)),
            Dabs = dabs.Result,
            Mesh = mesh.Result,
            Water = GroundMesh.Water(Terrain),
            Area = new Vector4(corner, size.X, size.Y),
            Colours = plan.Biome.Colours,
        };
        Ground.Prepare();
    }

    public Terrain Terrain { get; }
    public Ground Ground { get; }
    public IReadOnlyList<Plant> Plants { get; }
}

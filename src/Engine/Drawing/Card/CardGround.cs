using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A piece of country on the graphics card.</summary>
internal sealed class CardGround : IDisposable
{
    private readonly MeshStore store;
    private readonly Ground ground;
    private readonly StoredMesh land;
    private readonly StoredMesh? water;
    private readonly CardTexture map, dabs;
    private readonly Vector4[] paints;
    private readonly MeshBatch inSight;

    /// <param name="dabs">shared by all pieces with the same roads</param>
    public CardGround(GL gl, MeshStore store, Ground ground, CardTexture dabs)
    {
        this.store = store;
        this.ground = ground;
        this.dabs = dabs;
        land = store.Add(ground.PackedLand.Mesh);
        inSight = new MeshBatch(gl);
        water = ground.PackedWater is { } surface ? store.Add(surface) : null;
        map = new CardTexture(gl, ground.Map, repeats: false);
        var colours = ground.Colours;
        paints = [.. new[] { colours.Grass, colours.GrassLight, colours.GrassDark, colours.Road, colours.RoadLight, colours.RoadEdge, colours.Shore }
            .Select(static colour => new Vector4(colour.Rgb, 1))];
    }

    public void DrawLand(ShaderProgram program, in Sight sight)
    {
        foreach (var plot in ground.PackedLand.Plots)
        {
            if (sight.Sees(plot.Middle, plot.Radius))
                inSight.Add(land with { FirstIndex = land.FirstIndex + plot.FirstIndex, Count = plot.Count });
        }
        map.Bind(Unit.Map);
        dabs.Bind(Unit.Dabs);
        program.Use().Set("area", ground.Area).Set("paints[0]", paints);
        inSight.Draw();
    }

    /// <summary>False where there is none.</summary>
    public bool DrawWater(ShaderProgram program)
    {
        if (water is not { } surface)
            return false;
        program.Use().Set("shallow", new Vector4(ground.Colours.Shallow.Rgb, ground.Colours.Frozen)).Set("deep", new Vector4(ground.Colours.Deep.Rgb, 1));
        store.Draw(surface);
        return true;
    }

    public void Dispose() => map.Dispose();
}

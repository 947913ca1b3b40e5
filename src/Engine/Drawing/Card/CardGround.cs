using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A piece of country on the graphics card.</summary>
internal sealed class CardGround : IDisposable
{
    private readonly GL gl;
    private readonly Ground ground;
    private readonly CardMesh land;
    private readonly CardMesh? water;
    private readonly CardTexture map, dabs;
    private readonly Vector4[] paints;

    public CardGround(GL gl, Ground ground)
    {
        (this.gl, this.ground) = (gl, ground);
        land = new CardMesh(gl, new MeshData(ground.Mesh));
        water = ground.Water is { Triangles.Count: > 0 } surface ? new CardMesh(gl, new MeshData(surface)) : null;
        map = new CardTexture(gl, ground.Map, repeats: false);
        dabs = new CardTexture(gl, ground.Dabs, repeats: true);
        var colours = ground.Colours;
        paints = [.. new[] { colours.Grass, colours.GrassLight, colours.GrassDark, colours.Road, colours.RoadLight, colours.RoadEdge, colours.Shore }
            .Select(static colour => new Vector4(colour.Rgb, 1))];
    }

    public void DrawLand(ShaderProgram program)
    {
        map.Bind(Unit.Map);
        dabs.Bind(Unit.Dabs);
        program.Use().Set("area", ground.Area).Set("paints[0]", paints);
        land.Draw(1);
    }

    /// <summary>False where there is none.</summary>
    public bool DrawWater(ShaderProgram program)
    {
        if (water is null)
            return false;
        program.Use().Set("shallow", new Vector4(ground.Colours.Shallow.Rgb, ground.Colours.Frozen)).Set("deep", new Vector4(ground.Colours.Deep.Rgb, 1));
        water.Draw(1);
        return true;
    }

    public void Dispose()
    {
        land.Dispose();
        water?.Dispose();
        map.Dispose();
        dabs.Dispose();
    }
}

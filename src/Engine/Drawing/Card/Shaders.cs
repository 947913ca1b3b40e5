using Silk.NET.OpenGL;

namespace Engine;

/// <summary>The programs that draw the world, in one way of drawing it. Each is compiled when it is first needed.</summary>
internal sealed class Shaders(GL gl, bool isLitAtCorners, params string[] switches) : IDisposable
{
    private readonly ShaderProgram?[] solids = new ShaderProgram?[4];
    private ShaderProgram? ground, water, puff, sector;

    public ShaderProgram Ground => ground ??= Lit("ground.vert", "ground.frag");
    public ShaderProgram Water => water ??= Lit("ground.vert", "water.frag");
    public ShaderProgram Puff => puff ??= Lit("puff.vert", "puff.frag");
    public ShaderProgram Sector => sector ??= Lit("sector.vert", "sector.frag");

    public ShaderProgram Solid(bool sways, bool hasLooks) =>
        solids[(sways ? 1 : 0) + (hasLooks ? 2 : 0)] ??= isLitAtCorners && !hasLooks
            ? new ShaderProgram(gl, ["grade", "light", "place", "simple.vert"], ["grade", "light", "simple.frag"], With(sways, hasLooks))
            : new ShaderProgram(gl, ["place", "solid.vert"], ["grade", "light", "solid.frag"], With(sways, hasLooks));

    public void Dispose()
    {
        foreach (var solid in solids)
            solid?.Dispose();
        ground?.Dispose();
        water?.Dispose();
        puff?.Dispose();
        sector?.Dispose();
    }

    private string[] With(bool sways, bool hasLooks) => [.. switches, .. sways ? ["SWAYS"] : (string[])[], .. hasLooks ? ["LOOKS"] : (string[])[]];

    private ShaderProgram Lit(string vertex, string fragment) => new(gl, [vertex], ["grade", "light", fragment], switches);
}

/*
 * Builds shader programs from named sources and compile switches, and keeps each one for later
 * requests. The shading given at construction helps choose the sources, so one instance serves one
 * way of lighting. The properties and the indexer fill their fields on first use, and Dispose
 * releases whatever was made by then.
 */
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>The programs that draw the world, in one way of drawing it. Each is compiled when it is first needed.</summary>
internal sealed class Shaders(GL gl, Shading shading, params string[] switches) : IDisposable
{
    /// <summary>
    /// Indexed by the flags' value, so it needs the largest combination plus one: 1 + 2 + 4 + 1 = 8
    /// places. Sways with Singles lies at 5.
    /// </summary>
    private readonly ShaderProgram?[] solids = new ShaderProgram?[(int)(Solids.Sways | Solids.Looks | Solids.Singles) + 1];
    private ShaderProgram? ground, water, puff, sector;

    public ShaderProgram Ground => ground ??= Lit("ground.vert", "ground.frag");
    public ShaderProgram Water => water ??= Lit("ground.vert", "water.frag");
    public ShaderProgram Puff => puff ??= NewPuff();
    public ShaderProgram Sector => sector ??= new ShaderProgram(gl, ["grade", "light", "quad", "sector.vert"], ["sector.frag"], switches);

    public ShaderProgram this[Solids kind] => solids[(int)kind] ??= Solid(kind);

    public void Dispose()
    {
        foreach (var solid in solids)
            solid?.Dispose();
        ground?.Dispose();
        water?.Dispose();
        puff?.Dispose();
        sector?.Dispose();
    }

    private ShaderProgram Solid(Solids kind)
    {
        // A copy, as the other programs are built from the same switches.
        var all = switches.ToList();
        foreach (var part in new[] { Solids.Sways, Solids.Looks, Solids.Singles })
        {
            if (kind.HasFlag(part))
                all.Add(part.ToString().ToUpperInvariant());
        }
        // Under Simple, a kind with Looks fails the guard and gets the same sources as Full.
        return shading switch
        {
            Shading.None => new ShaderProgram(gl, ["place", "shadow.vert"], ["nothing.frag"], [.. all]),
            Shading.Simple when !kind.HasFlag(Solids.Looks) =>
                new ShaderProgram(gl, ["grade", "light", "place", "simple.vert"], ["grade", "light", "simple.frag"], [.. all]),
            _ => new ShaderProgram(gl, ["place", "solid.vert"], ["grade", "light", "solid.frag"], [.. all]),
        };
    }

    /// <summary>
    /// ShapeSheet.Sizes goes into both, so that they reckon with the same measures as the program
    /// that draws the sheet.
    /// </summary>
    private ShaderProgram NewPuff() => shading == Shading.Simple
        ? new ShaderProgram(gl, ["grade", "puff", "quad", "puff.vert"], ["puff", "simplepuff.frag"], [.. switches, .. ShapeSheet.Sizes, "SIMPLE"])
        : new ShaderProgram(gl, ["puff", "quad", "puff.vert"], ["grade", "puff", "puff.frag"], [.. switches, .. ShapeSheet.Sizes]);

    private ShaderProgram Lit(string vertex, string fragment) =>
        new(gl, ["grade", "light", vertex], ["grade", "light", fragment], shading == Shading.Simple ? [.. switches, "SIMPLE"] : switches);
}

namespace Engine;

/// <summary>
/// A piece of country as the stage draws it. Its colours come from rules in the shader, not from one huge picture: a coarse map says
/// where roads, shores and shade are, a fine one that repeats adds the brush dabs. Pure data, made on any thread.
/// </summary>
public sealed class Ground
{
    /// <summary>Metres that the map's distances reach to either side of an edge.</summary>
    public const float Reach = 1.6f;

    /// <summary>Metres after which the fine map repeats.</summary>
    public const float DabSpan = 16;

    /// <summary>Metres of water through which nobody sees the ground, however slantwise he looks: water.frag.glsl hides it from less on.</summary>
    private const float Murk = 1.2f;

    /// <summary>Steep places show the paint of the mesh itself. Its gloss says what lies beyond the battlefield: see <see cref="Beyond"/>.</summary>
    public required MeshBuilder Mesh { get; init; }

    /// <summary>The surface of lakes and rivers; the glow of each corner is half the depth below it.</summary>
    public MeshBuilder? Water { get; init; }

    /// <summary>West and south end, width and depth of what the map covers, in metres.</summary>
    public required Vector4 Area { get; init; }

    /// <summary>Red: from the road's edge outwards; green: from the shore onto land; blue: dark to light grass; alpha: light that reaches the ground.</summary>
    public required Raster Map { get; init; }

    /// <summary>Red: dabs in grass; green: surface of the roads; blue: layers of rock; alpha: fine grain.</summary>
    public required Raster Dabs { get; init; }

    public required GroundColours Colours { get; init; }

    /// <summary>Both meshes as the graphics card takes them. The bottom of deep water would be painted in vain.</summary>
    internal DividedLand PackedLand => packedLand ??= new DividedLand(new MeshData(Mesh), lowest: PackedWater?.Low.Y - Murk ?? float.MinValue);
    private DividedLand? packedLand;

    internal MeshData? PackedWater => packedWater ??= Water is { Triangles.Count: > 0 } ? new MeshData(Water) : null;
    private MeshData? packedWater;

    /// <summary>For the gloss of a corner, so many metres outside the ground on which anybody fights: it is painted in quieter colours.</summary>
    public static float Beyond(float metres) => Math.Clamp(0.5f + metres / (2 * Reach), 0, 1);

    /// <summary>Does on this thread what the picture would have to wait for.</summary>
    public void Prepare() => _ = (PackedLand, PackedWater);

    /// <summary>Of a ball round it, hills and all.</summary>
    internal Vector3 Middle => new(Area.X + Area.Z / 2, 0, Area.Y + Area.W / 2);
    internal float Radius => new Vector2(Area.Z, Area.W).Length() / 2;
}

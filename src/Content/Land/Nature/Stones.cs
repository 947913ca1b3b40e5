namespace Content;

public static class Stones
{
    private static readonly Paint stone = 0xB9B4B2, iceStone = 0x9AA3B8, sandStone = 0xD08A5E, snow = 0xF6FAFF, sand = 0xE7B268, moss = 0x8FB552;

    public static readonly Model
        Boulder = new("Nature/Boulder", Heap(11, stone, null)),
        Slab = new("Nature/Slab", Heap(42, stone.Dark(0.08f), moss)),
        SnowBoulder = new("Nature/SnowBoulder", Heap(11, iceStone, snow)),
        SnowSlab = new("Nature/SnowSlab", Heap(42, iceStone.Dark(0.08f), snow)),
        SandBoulder = new("Nature/SandBoulder", Heap(11, sandStone, null)),
        SandSlab = new("Nature/SandSlab", Heap(42, sandStone.Dark(0.08f), sand)),
        Pebbles = new("Nature/Pebbles", Scattered(stone)) { CastsShadow = false },
        SnowPebbles = new("Nature/SnowPebbles", Scattered(iceStone.Light(0.35f))) { CastsShadow = false },
        SandPebbles = new("Nature/SandPebbles", Scattered(sandStone)) { CastsShadow = false },
        Crag = new("Nature/Crag", Face(7, 0xA79C94, 0x8CBB4C)),
        SnowCrag = new("Nature/SnowCrag", Face(7, 0x8D93A8, snow)),
        SandCrag = new("Nature/SandCrag", Face(7, 0xC97850, 0xDFA45C));

    /// <summary>Of single lands: rock, and what grows on it.</summary>
    public static readonly Model
        SpringCrag = new("Nature/SpringCrag", Face(7, 0xB4A8A0, 0xA8D66A)),
        AutumnCrag = new("Nature/AutumnCrag", Face(7, 0x8F8078, 0xC89A3C)),
        HarvestCrag = new("Nature/HarvestCrag", Face(7, 0xB08E6A, 0xC8B04A)),
        ChalkCrag = new("Nature/ChalkCrag", Face(7, 0xF2EBDD, 0xA6BE66)),
        Chalk = new("Nature/Chalk", Heap(11, 0xEDE6D8, null)),
        OchreBoulder = new("Nature/OchreBoulder", Heap(11, 0xBC8A56, null)),
        OchreSlab = new("Nature/OchreSlab", Heap(42, 0x94687A, 0xDDA862)),
        OchreCrag = new("Nature/OchreCrag", Face(7, 0x8E6276, 0xDCA45E)),
        OchrePebbles = new("Nature/OchrePebbles", Scattered(0xA87A6C)) { CastsShadow = false },
        SaltBoulder = new("Nature/SaltBoulder", Heap(11, 0xE8E2EC, 0xFFFFFF)),
        SaltCrag = new("Nature/SaltCrag", Face(7, 0xC9A9A4, 0xF8F4F2)),
        SaltPebbles = new("Nature/SaltPebbles", Scattered(0xFFFFFF)) { CastsShadow = false };

    private static Action<MeshBuilder> Heap(int seed, Paint paint, Paint? cover) => mesh =>
    {
        mesh.Gradient = (0.72f, 1.10f);
        mesh.Use(paint).Rock(new Vector3(0, 0.38f, 0), new Vector3(0.92f, 0.78f, 0.80f), seed, 12)
            .Use(paint.Dark(0.06f)).Rock(new Vector3(0.78f, 0.18f, -0.30f), new Vector3(0.42f, 0.36f, 0.40f), seed + 9, 9, 3)
            .Rock(new Vector3(-0.55f, 0.12f, -0.58f), new Vector3(0.30f, 0.24f, 0.28f), seed + 5, 9, 2).Shade();
        if (cover is { } paintAbove)
            mesh.Covered(paintAbove);
    };

    private static Action<MeshBuilder> Scattered(Paint paint) => mesh =>
    {
        mesh.Gradient = (0.8f, 1.12f);
        foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(0, 0, 0.17f), (0.28f, 0.10f, 0.11f), (-0.16f, 0.24f, 0.08f),
            (-0.26f, -0.14f, 0.10f)])
            mesh.Use(paint.Dark(x * 0.3f)).Box(new Vector3(x, size * 0.35f, z), new Vector3(size * 1.9f, size * 1.1f, size * 1.6f), size * 0.5f, 0.75f,
                turn: new Vector3(0, x * 300, 0));
    };

    /// <summary>A piece of a rock face, one step of a hill high. It looks along +z, and its top is level with the ground above.</summary>
    private static Action<MeshBuilder> Face(int seed, Paint paint, Paint cover) => mesh =>
    {
        var random = new Random(seed);
        mesh.Gradient = (0.70f, 1.06f);
        foreach (var (x, z, width, height) in (ReadOnlySpan<(float, float, float, float)>)[(-0.62f, 0, 0.72f, 1.52f), (0.02f, 0.08f, 0.66f, 1.66f),
            (0.62f, -0.04f, 0.70f, 1.42f), (0.34f, 0.42f, 0.5f, 0.8f), (-0.36f, 0.44f, 0.42f, 0.46f)])
        {
            var turn = new Vector3(random.NextSingle() * 8 - 4, random.NextSingle() * 44 - 22, random.NextSingle() * 8 - 4);
            mesh.Use(paint.Mix(paint.Dark(0.16f), random.NextSingle()))
                .Box(new Vector3(x, height / 2 - 0.12f, z), new Vector3(width, height, width * 0.95f), 0.13f, 0.84f, 1, turn);
        }
        mesh.Shade(fine: 0.6f).Covered(cover, 0.92f);
    };
}

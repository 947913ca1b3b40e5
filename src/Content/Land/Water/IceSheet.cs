namespace Content;

/// <summary>The ice on a frozen lake: six-sided floes without a seam, until somebody steps on them.</summary>
internal static class IceSheet
{
    /// <summary>Metres: from a floe's middle to its corners, and its upper side, which dips below the snow on the shore.</summary>
    private const float Size = 0.95f, Top = -0.09f, Thick = 0.14f;

    /// <summary>Floes reach so far under the shore.</summary>
    public const float Shore = 1;

    private static readonly Paint ice = ((Paint)0xB9DDF0).Shiny(0.75f), snow = 0xF2F8FF, crack = 0x3F7FA8;

    /// <summary>From whole to ready to break.</summary>
    private static readonly List<Model> looks =
        [Look("Whole", Size, 0), Look("Split", Size * 0.992f, 2), Look("Cracked", Size * 0.98f, 4), Look("Breaking", Size * 0.95f, 7)];

    public static Node Build(Lake lake)
    {
        var sheet = new FrozenLake { defaultCrackTextures = looks, crackEffectGenerateInfo = WaterEffects.IceBreaks.Once() };
        sheet.OnCracked += static part => Glimpse.Of(WaterEffects.IceCracks, part.Node.Position);
        var node = new Node("Ice") { LocalPosition = new Vector3(lake.X, 0, lake.Z), Components = { sheet } };
        var (width, height) = (1.5f * Size, MathF.Sqrt(3) * Size);
        var columns = (int)(lake.Radius * 1.4f / width) + 1;
        var rows = (int)(lake.Radius * lake.Stretch * 1.4f / height) + 1;
        for (var column = -columns; column <= columns; column++)
        {
            for (var row = -rows; row <= rows; row++)
            {
                var at = new Vector2(column * width, (row + (column % 2 == 0 ? 0 : 0.5f)) * height);
                if (lake.Distance(lake.X + at.X, lake.Z + at.Y) > Shore)
                    continue;
                var floe = Floe(at, new Vector2(width, height), (column * 7 + row * 3) % 6 * 60);
                sheet.partsBrokenIndexes.Add(floe.Need<FrozenLakePart>(), 0);
                node.Children.Add(floe);
            }
        }
        return node;
    }

    private static Node Floe(Vector2 at, Vector2 room, float turn)
    {
        var view = new ModelView { Model = looks[0] };
        return new Node("Floe")
        {
            Layer = Layer.UnitZone, LocalPosition = new Vector3(at.X, 0, at.Y),
            Components =
            {
                new Body { IsKinematic = true }, new FrozenLakePart { renderer = view },
                new BoxCollider(room.X * 0.8f, 0.5f, room.Y * 0.8f) { IsTrigger = true, Centre = new Vector3(0, 0.2f, 0) },
            },
            Children =
            {
                new Node("Plate")
                {
                    LocalPosition = new Vector3(0, Top - Thick / 2, 0), LocalRotation = Turning.FromYaw(turn), Components = { view },
                    Children =
                    {
                        new Node("Ground")
                        {
                            Layer = Layer.Ground, LocalRotation = Turning.FromYaw(-turn), Components = { new BoxCollider(room.X, Thick, room.Y) },
                        },
                    },
                },
            },
        };
    }

    private static Model Look(string name, float size, int cracks) => new($"Land/Floe{name}", m =>
    {
        var random = new Random(cracks + 5);
        m.Gradient = (1, 1);
        m.Use(ice).Slab(default, Hexagon(size), Thick, cracks == 0 ? 0 : 0.03f, new Vector3(90, 0, 0));
        for (var i = 0; i < cracks; i++)
        {
            var from = Vector2.Zero;
            var angle = i * MathF.Tau / cracks + random.NextSingle();
            for (var step = 0; step < 3; step++)
            {
                angle += (random.NextSingle() - 0.5f) * 1.1f;
                var to = from + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * size * 0.29f;
                var middle = (from + to) / 2;
                m.Use(step == 2 ? snow : crack).Box(new Vector3(middle.X, Thick / 2 + 0.005f, middle.Y),
                    new Vector3(size * 0.33f, 0.02f, 0.075f - step * 0.02f), 0,
                    turn: new Vector3(0, -float.RadiansToDegrees(angle), 0));
                from = to;
            }
        }
    }) { IsNeverCoarse = true, CastsShadow = false };

    private static Vector2[] Hexagon(float size) =>
        [.. Enumerable.Range(0, 6).Select(corner => new Vector2(MathF.Cos(corner * MathF.Tau / 6), MathF.Sin(corner * MathF.Tau / 6)) * size)];
}

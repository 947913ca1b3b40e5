using static Content.Paints;

namespace Content;

/// <summary>What becomes of things that somebody shoots at or drives into.</summary>
internal static class Breaking
{
    /// <summary>Metres between the middles of two pieces, and how thick one is to the ground: thicker than to the eye, as grass and sand are uneven.</summary>
    private const float Gap = 0.3f, Thick = 0.3f;

    /// <summary>Kilograms of a piece: a rocket throws it a few metres, not out of sight.</summary>
    private const float Weight = 2;

    /// <summary>Slowly at first, and it springs up once from the ground.</summary>
    private static readonly Curve toppling = Curve.Through((0, 0), (0.35f, 0.2f), (0.7f, 1), (0.82f, 0.93f), (1, 1));

    public static readonly Rubble
        Planks = new("Plank", BreakEffects.Wood, static m => m.Use(Wood).Box(default, new(0.19f, 0.1f, 0.56f), 0.02f)
            .Use(WoodDark).Box(new(0, 0.01f, 0.16f), new(0.21f, 0.1f, 0.08f), 0.02f)),
        BlueTin = Tin("BlueTin", Blue),
        RedTin = Tin("RedTin", Red),
        Hay = new("Hay", BreakEffects.Hay, static m => m.Use(0xE8BE4A).Box(default, new(0.34f, 0.2f, 0.42f), 0.09f, 0.8f, 2)),
        Snowballs = new("Snowball", BreakEffects.Snow, static m => m.Use(0xF4F8FF).Ball(default, new Vector3(0.21f, 0.18f, 0.2f), 2)),
        Ice = new("Ice", BreakEffects.Ice, static m => m.Use(((Paint)0xA8DDF4).Shiny(0.8f)).Box(default, new(0.3f, 0.24f, 0.26f), 0.04f, 0.7f)),
        Shards = new("Shard", BreakEffects.Clay, static m => m.Use(0xC8683C)
            .Slab(default, [new(-0.15f, -0.12f), new(0.17f, -0.07f), new(0.02f, 0.17f)], 0.05f));

    /// <summary>The same, but it falls to pieces as soon as a shot, a blast or a vehicle hits it.</summary>
    public static Template<Node> Into(this Template<Node> prop, Rubble rubble)
    {
        var pieces = rubble.For(prop);
        return new(prop.Name, () =>
        {
            var node = prop.Build();
            node.Components.Add(new BreakingByBulletObstacleController
            {
                mainCollider = node.Need<Collider>(), mainObject = node, breakingObstaclePrefab = pieces, breakEffect = rubble.Effect.Once(),
            });
            return node;
        });
    }

    /// <summary>The same, but it falls over when a vehicle hits it.</summary>
    /// <param name="layer">whom it stops until then</param>
    public static Template<Node> Falling(this Template<Node> prop, int? layer = Layer.Fence) => new(prop.Name, () =>
    {
        var node = prop.Build();
        node.Layer = layer ?? node.Layer;
        node.Components.Add(new BreakableByVehicleObstacleController
        {
            colliders = { node.Need<Collider>() }, isNeedShakeCameraOnBreak = true, shakeCameraTime = 0.2f, breakEffect = BreakEffects.Wood.Once(),
            fellAnimationInfo = new TweenAnimationInfo(0.6f, 0) { curve = toppling },
            hideAnimationInfo = new TweenAnimationInfo(1.4f, 1.6f) { ease = Ease.InQuad },
        });
        return node;
    });

    /// <summary>The same, but whoever comes on foot tears it down, too: he would walk through it.</summary>
    public static Template<Node> ForAnyEnemy(this Template<Node> fence) => new(fence.Name, () =>
    {
        var node = fence.Build();
        var reach = new TriggerCollisionChecker();
        reach.OnEnter += other => node.Need<BreakableByVehicleObstacleController>().Break(isEnemy: true, other.Node);
        node.Children.Add(new Node("Reach")
        {
            Layer = Layer.EnemyZone, Components = { new BoxCollider(node.Need<BoxCollider>().Size with { Z = 0.1f }) { IsTrigger = true }, reach },
        });
        return node;
    });

    private static Rubble Tin(string name, Paint paint) => new(name, BreakEffects.Tin, m => m.Use(paint.Shiny(0.4f))
        .Box(default, new(0.26f, 0.06f, 0.4f), 0.03f, 0.9f)
        .Use(Steel).Box(new(0, 0.01f, 0.1f), new(0.28f, 0.07f, 0.06f), 0.01f));

    /// <summary>One kind of piece, of which as many fall as fill the whole thing.</summary>
    public sealed class Rubble(string name, Template<EffectHandler> effect, Action<MeshBuilder> build)
    {
        private readonly Model piece = new($"Rubble/{name}", build);

        public Template<EffectHandler> Effect => effect;

        public Template<BreakingObstacle> For(Template<Node> prop) => new($"{prop.Name}InPieces", () =>
        {
            var size = prop.Sample.Need<BoxCollider>().Size;
            var random = new Random(prop.Name.Length);
            var pieces = new Node { Components = { new BreakingObstacle() } };
            for (var x = Gap / 2; x <= size.X; x += Gap)
            {
                for (var y = Gap / 2; y <= size.Y; y += Gap)
                    pieces.Children.Add(Piece(new Vector3(x - size.X / 2, y, (random.NextSingle() - 0.5f) * size.Z / 2), random));
            }
            return pieces;
        });

        private Node Piece(Vector3 at, Random random) => new("Piece")
        {
            Layer = Layer.Debris, LocalPosition = at, LocalAngles = new Vector3(random.Next(360), random.Next(360), 0),
            Components =
            {
                new ModelView { Model = piece }, new BoxCollider(0.24f, Thick, 0.34f) { IsOn = false },
                new Body { Mass = Weight, IsKinematic = true, HasGravity = true, Turns = Axes.All, Drag = 0.8f, SpinDrag = 1, IsBlended = true },
            },
        };
    }
}

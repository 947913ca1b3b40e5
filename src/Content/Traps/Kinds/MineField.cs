using static Content.Paints;

namespace Content;

public static partial class Traps
{
    public static readonly Model
        MineLook = ThinModel("Mine", static m => BuildMine(m, Iron, Blue, Spark)),
        EnemyMineLook = ThinModel("EnemyMine", static m => BuildMine(m, IronDark, Red, Alarm));

    public static readonly Template<Mine> Mine = new("Shots/Mine", static () =>
        Lay(new Mine { damage = 160, growsWithEnemies = true, explosionRadius = 2.5f, explosionLayerMask = LayerMask.FoesAndScenery },
            Layer.EnemyZone, MineLook));

    /// <summary>Three down the middle of the road, and two on each side.</summary>
    public static readonly Template<MineField> MineField = new("Traps/MineField", static () => new Node
    {
        Components =
        {
            new MineField
            {
                minePrefab = Mine,
                positionForMines =
                {
                    new(0, 0, -1.6f), new(-1.2f, 0, -0.8f), new(1.2f, 0, -0.8f), new(0, 0, 0), new(-1.2f, 0, 0.8f), new(1.2f, 0, 0.8f), new(0, 0, 1.6f),
                },
            },
        },
    });

    private static readonly Template<VisualObject> ghostOfMine = Ghost("Mine", MineLook);

    private static readonly Template<HologramController> mineToCome =
        new("Ghosts/MineToCome", static () => new Node { Components = { Hologram(ghostOfMine, MineLook) } });

    public static readonly Template<OneTimeDefenceUnit> MineFieldSpot = new("Spots/MineField", static () =>
    {
        var field = MineField.Build();
        return Sell(new MineFieldDefenceUnit { mineField = field.Need<MineField>(), hologramControllerPrefab = mineToCome }, field);
    });

    /// <summary>Also those that sappers leave behind.</summary>
    /// <param name="zone">the layer that feels those whom it waits for</param>
    internal static Node Lay(Mine mine, int zone, Model model)
    {
        mine.collider = new SphereCollider(0.6f) { IsTrigger = true };
        mine.explodeDelay = 0.2f;
        mine.explosionForce = 600;
        mine.damageCurve = Curve.Line(1, 0.3f);
        mine.shouldShakeCamera = true;
        mine.preExplodeEffect = ShotEffects.MineArmed.Once();
        mine.explodeEffect = BlastEffects.ExplosionSmall.Once();
        return new Node { Layer = zone, Components = { mine.collider, mine, new ModelView { Model = model } } };
    }

    private static void BuildMine(MeshBuilder m, Paint body, Paint ring, Paint light)
    {
        m.Use(body).Lathe(Vector3.Zero, [(0, 0), (0.38f, 0), (0.38f, 0.10f), (0.25f, 0.18f), (0, 0.18f)], 18)
            .Use(ring).Lathe(new(0, 0.02f, 0), [(0.36f, 0), (0.41f, 0.01f), (0.41f, 0.06f), (0.36f, 0.07f)], 18, 0.01f)
            .Use(light).Ball(new(0, 0.19f, 0), new Vector3(0.12f, 0.10f, 0.12f));
        for (var i = 0; i < 6; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 6);
            m.Use(Gold).Drum(new(sine * 0.28f, 0.14f, cosine * 0.28f), 0.035f, 0.07f, sides: 6, bevel: 0.01f);
        }
        m.Shade();
    }
}

using static Content.Paints;

namespace Content;

public static partial class Traps
{
    /// <summary>The bone of the barbs.</summary>
    internal const int Coil = 1;

    /// <summary>Barbed wire between posts, 2.4 m across the road. The coil can rise out of the ground and shake.</summary>
    public static readonly Figure WireLook = new("Traps/Wire", Rig.Of(Vector3.Zero), ThinModel("Wire", BuildWire, bones: 2));

    private static readonly Template<EffectHandler> prick = ShotEffects.Hit.With(TrapSounds.Wire, "Effects/Prick");

    public static readonly Template<WireObstacle> Wire = new("Traps/Wire", static () =>
    {
        var coil = new WireCoil();
        var stingers = new TweenPlayer { Make = _ => Tweens.Value(coil, 0f, 1f, 0.18f, static (coil, share) => coil.Rise = share).SetEase(Ease.OutBack) };
        var area = new BoxCollider(HalfRoad * 2, 1.6f, 0.9f) { Centre = new Vector3(0, 0.8f, 0) };
        var wire = Wear(
            new WireObstacle
            {
                health = 350, damage = 15, damageDelay = 0.5f, selfDamage = 5, speedMultiplier = 0.35f,
                stingersAnimation = stingers, strikeEffect = prick.Once(),
            },
            Layer.EnemyZone, area,
            new Node("Model") { Components = { new ModelView { Model = WireLook.Model, Poser = coil }, coil, stingers } });
        wire.Components.Add(Later(new BoxColliderNewLevelsRewriter { boxCollider = area, center = area.Centre, size = area.Size with { Z = 1.4f } }));
        return wire;
    });

    public static readonly Template<OneTimeDefenceUnit> WireSpot = Sell("Wire", Wire, WireLook.Model);

    private static void BuildWire(MeshBuilder m)
    {
        foreach (var side in Both.Sides)
        {
            m.On(Ground)
                .Use(Wood).Rod(new(side * 1.15f, 0, -0.34f), new(side * 1.15f, 0.86f, 0.26f), 0.075f, sides: 8)
                .Rod(new(side * 1.15f, 0, 0.34f), new(side * 1.15f, 0.86f, -0.26f), 0.075f, sides: 8)
                .Use(Linen).Drum(new(side * 1.15f, 0.42f, 0), 0.12f, 0.12f, sides: 8)
                .Use(Blue).Rod(new(side * 1.15f, 0.78f, 0.20f), new(side * 1.15f, 0.90f, 0.29f), 0.085f, sides: 8)
                .Rod(new(side * 1.15f, 0.78f, -0.20f), new(side * 1.15f, 0.90f, -0.29f), 0.085f, sides: 8);
        }
        m.Use(WoodDark).Rod(new(-1.2f, 0.44f, 0), new(1.2f, 0.44f, 0), 0.06f, sides: 8);
        const int Turns = 9, Steps = 10;
        var path = new Vector3[Turns * Steps + 1];
        for (var i = 0; i < path.Length; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / Steps);
            path[i] = new(-1.08f + 2.16f * i / (path.Length - 1), 0.42f + 0.34f * cosine, 0.34f * sine);
        }
        m.On(Coil).Use(Steel).Tube(path, 0.026f, 5);
        for (var i = 3; i < path.Length; i += 4)
        {
            m.Use(SteelLight).Box(path[i], new(0.15f, 0.024f, 0.024f), 0.005f, turn: new(0, 40, i * 50))
                .Box(path[i], new(0.024f, 0.15f, 0.024f), 0.005f, turn: new(40, 0, i * 30));
        }
        m.Shade();
    }
}

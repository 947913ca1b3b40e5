namespace Content;

/// <summary>What the player lays in the enemies' way, besides mines.</summary>
public static class Traps
{
    /// <summary>Metres: half across the road, and how far a net reaches.</summary>
    private const float HalfRoad = 1.2f, WebRadius = 1.2f, SwampRadius = 1.6f;

    private static readonly Template<EffectHandler>
        prick = ShotEffects.Hit.With(TrapSounds.Wire, "Effects/Prick"), snap = ShotEffects.Spark.With(TrapSounds.Tripwire, "Effects/WireSnaps");

    public static readonly Template<WireObstacle> Wire = new("Traps/Wire", static () =>
    {
        var coil = new WireCoil();
        var stingers = new TweenPlayer { Make = _ => Tweens.Value(coil, 0f, 1f, 0.18f, static (coil, share) => coil.Rise = share).SetEase(Ease.OutBack) };
        return Wear(
            new WireObstacle
            {
                health = 250, damage = 15, damageDelay = 0.5f, selfDamage = 5, stingersAnimation = stingers, strikeEffect = prick.Once(),
            },
            Layer.EnemyZone, new BoxCollider(HalfRoad * 2, 1.6f, 0.9f) { Centre = new Vector3(0, 0.8f, 0) },
            new Node("Model") { Components = { new ModelView { Model = TrapFigures.Wire.Model, Poser = coil }, coil, stingers } });
    });

    public static readonly Template<SwampObstacle> Swamp = new("Traps/Swamp", static () => Wear(
        new SwampObstacle { health = 500, damageBySecond = 5, fireRateCoefficient = 0.5f, speedValueCoefficient = 0.35f },
        Layer.UnitZone, new SphereCollider(SwampRadius),
        new Node("Model") { Components = { new ModelView { Model = TrapFigures.Swamp } } }));

    public static readonly Template<GrenadeStretchingObstacle> Tripwire = new("Traps/Tripwire", static () =>
    {
        var touch = new TriggerCollisionChecker();
        var zone = new Node("Wire")
        {
            Layer = Layer.EnemyZone,
            Components = { new BoxCollider(HalfRoad * 2, 1, 0.3f) { IsTrigger = true, Centre = new Vector3(0, 0.5f, 0) }, touch },
        };
        var trap = new GrenadeStretchingObstacle { triggerCollisionChecker = touch };
        var node = new Node { Components = { trap }, Children = { zone } };
        var wire = new Node("Model") { Components = { new ModelView { Model = TrapFigures.Tripwire } } };
        trap.disabledObjectsAfterExplode.Add(wire);
        node.Children.Add(wire);
        for (var i = -1; i <= 1; i++)
        {
            var grenade = new Mine
            {
                damage = 120, explosionRadius = 2.5f, explosionForce = 600, explosionLayerMask = LayerMask.FoesAndScenery, damageCurve = Curve.Line(1, 0.3f),
                explodeDelay = 0.25f + 0.12f * (i + 1), shouldDeSpawnOnEnd = false, shouldShakeCamera = true,
                preExplodeEffect = snap.Once(), explodeEffect = BlastEffects.ExplosionSmall.Once(),
            };
            trap.explodedMines.Add(grenade);
            node.Children.Add(new Node("Grenade") { LocalPosition = new Vector3(i * 0.8f, 0.3f, 0), Components = { grenade } });
        }
        return node;
    });

    public static readonly Template<BombTriggerObstacle> BombTrigger = new("Traps/BombTrigger", static () =>
    {
        const float Reach = 1.3f, FallHeight = 12;
        var touch = new TriggerCollisionChecker();
        var zone = new Node("Plate") { Layer = Layer.EnemyZone, Components = { new SphereCollider(Reach) { IsTrigger = true }, touch } };
        var left = new Label("", Lettering.Number.At(44)) { Rect = new Rect() };
        var counter = new Signboard("Counter", new Vector3(0, 1.4f, 0), new Vector2(130, 76),
            new Panel(Panels.Dark with { Radius = 32 }) { Rect = new Rect(116, 64), Children = { left } }).Node;
        var sky = new Node("Sky") { LocalPosition = new Vector3(0, FallHeight, 0) };
        return new Node
        {
            Components =
            {
                new BombTriggerObstacle
                {
                    enterZone = touch, bombBulletPrefab = AirSupport.RowBomb, countText = left, counter = counter, bombBulletTransform = sky, damage = 300,
                    timeEffect = ShotEffects.LandingPlace.Once(zone),
                },
            },
            Children = { zone, counter, sky, new Node("Model") { Components = { new ModelView { Model = TrapFigures.BombTrigger } } } },
        };
    });

    public static readonly Template<WebTrapObstacle> Web = new("Traps/Web", static () =>
    {
        var figure = TrapFigures.Web;
        var (animator, area) = (new Animator { Figure = figure }, new TriggerCollisionChecker());
        var bed = new BoxCollider(WebRadius * 2, 0.2f, WebRadius * 2) { IsOn = false };
        var net = new Node("Net")
        {
            Components = { new Joint { Bone = TrapFigures.Net } }, Children = { new Node("Bed") { Layer = Layer.Obstacle, Components = { bed } } },
        };
        var trap = new WebTrapObstacle
        {
            trapAnimator = animator, trapCenterPoint = net, webBoneTransform = net, webCollider = bed, triggerCollisionChecker = area,
            webBordersSphereRadius = WebRadius * 0.6f, moveToBordersDuration = 0.3f, speedMultiplier = 0.3f,
            delayForActivateTrapAfterCollision = 1.8f, delayToEnableWebCollider = 0.5f, delayToHideTrap = 1.5f,
        };
        trap.Caught += static trap => TrapSounds.Web.PlayAt(trap.Node.Position);
        return new Node
        {
            Components = { trap },
            Children =
            {
                new Node("Model") { Components = { new ModelView { Model = figure.Model }, animator }, Children = { net } },
                new Node("Area") { Layer = Layer.EnemyZone, Components = { new SphereCollider(WebRadius) { IsTrigger = true }, area } },
            },
        };
    });

    private static Node Wear(WearingObstacle trap, int layer, Collider area, Node model)
    {
        area.IsTrigger = true;
        (trap.enterZone, trap.unitHealthBar) = (new TriggerCollisionChecker(), HealthBars.Squad);
        trap.healthBarTransform = new Node("Sign") { LocalPosition = new Vector3(0, 1.5f, 0) };
        return new Node
        {
            Components = { trap },
            Children = { model, trap.healthBarTransform, new Node("Area") { Layer = layer, Components = { area, trap.enterZone } } },
        };
    }
}

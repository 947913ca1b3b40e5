namespace Content;

/// <summary>Everything that bursts open and throws out what the player needs.</summary>
public static class Chests
{
    /// <summary>Metres from its middle where the squad must stand, and seconds.</summary>
    private const float Zone = 2, OpenSeconds = 1.5f;

    private static readonly Template<EffectHandler> burst = RewardEffects.ChestBurst.With(PickupSounds.ChestBurst, "Effects/ChestOpens");

    /// <summary>Near the base, with the steel for the first tower.</summary>
    public static readonly Template<StartingChest> Starting = new("Chests/Starting", static () =>
        Free(new StartingChest { resourcesToDrop = { Holding(Pickups.Steel, 10, 12) } }, ChestFigures.Steel));

    internal static BaseChest.ResourceToDrop Holding(ITemplate<Resource> pickup, int count, int amount) =>
        new() { resourceToDrop = pickup, resourcesToDrop = count, resourceAmount = amount };

    /// <summary>One that opens by itself while the squad stands there.</summary>
    private static Node Free(ResourcesBuilding chest, Figure figure)
    {
        var ring = new ChestRing(Zone);
        var node = Furnish(chest, figure);
        (chest.openTime, chest.chestUi, chest.openProgressImage) = (OpenSeconds, ring.Node, ring.Image);
        chest.collider = node.Need<Collider>();
        chest.chestUiShowAnimation = new(0.3f, 0) { curve = Springs.Overshoot };
        chest.hideAnimationInfo = new(0.35f, 0.9f) { ease = Ease.InBack };
        chest.chestViewPrefab = ChestSigns.Free;
        node.Components.Add(new Eager(chest));
        node.Children.Add(ring.Node);
        return node;
    }

    /// <summary>What all of them have. They are thrown open towards whoever stands before them.</summary>
    private static Node Furnish(BaseChest chest, Figure figure)
    {
        var animator = new Animator { Figure = figure };
        var (inside, before, above) =
            (new Node("Inside") { LocalPosition = new Vector3(0, 0.6f, 0) }, new Node("Before") { LocalPosition = Vector3.UnitZ }, new Node("Above") { LocalPosition = new Vector3(0, 2.1f, 0) });
        (chest.openAnimator, chest.dropPoint, chest.directionPoint, chest.linkedUiPositionTransform) = (animator, inside, before, above);
        (chest.scatterAngle, chest.dropForce, chest.dropUpForce, chest.resourcesDropDelay) = (150, new(60, 140), 250, 0.25f);
        chest.OnResourcesDropped += static chest => Glimpse.Of(burst, chest.dropPoint.Position);
        return new Node
        {
            Layer = Layer.LeadZone,
            Components = { new SphereCollider(Zone) { IsTrigger = true }, chest },
            Children = { new Node("Model") { Components = { new ModelView { Model = figure.Model }, animator } }, inside, before, above },
        };
    }
}

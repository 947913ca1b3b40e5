namespace Game;

/// <summary>Drops pickups as its health falls. For units that live once.</summary>
public sealed class DropResourcesUnitComponent : UnitComponent
{
    private const float RESOURCE_SPAWN_Y_OFFSET = 0.2f;

    public List<DropResourcesByHealthInfo> dropResourcesByHealth = [];

    /// <summary>Where pickups appear, and towards what they are thrown.</summary>
    public required Node dropPoint, directionPoint;

    /// <summary>Newtons for one step, to the side and up.</summary>
    public MinMaxValue dropForce = new();
    public float dropUpForce;

    /// <summary>Degrees, half of them to either side.</summary>
    public float scatterAngle;

    /// <summary>Seconds by which each pickup can be collected later than the one before.</summary>
    public float resourcePickDelay = 0.01f;

    /// <summary>Worked out from <see cref="directionPoint"/>, unless set.</summary>
    public Vector3 dropRotation;

    /// <summary>Still to come, highest last.</summary>
    private readonly List<DropResourcesByHealthInfo> currentDrop = [];

    public override void Initialize(BaseUnit unit)
    {
        base.Initialize(unit);
        currentDrop.Clear();
        currentDrop.AddRange(dropResourcesByHealth.OrderBy(static drop => drop.healthFactor));
        if (dropRotation == Vector3.Zero)
            dropRotation = (directionPoint.Position - Node.Position).ToDirection() with { Y = 0 };
    }

    public override void Hit() => TryDropResources();

    /// <summary>A heavy hit may pass several thresholds.</summary>
    public void TryDropResources()
    {
        while (currentDrop.Count > 0 && currentDrop[^1].healthFactor >= attachedUnit.CurrentHealthFactor)
        {
            var drop = currentDrop[^1];
            currentDrop.RemoveAt(currentDrop.Count - 1);
            DropResources(drop.resourcesToDrop);
        }
    }

    public void DropResources(List<BaseChest.ResourceToDrop> resourcesToDrop)
    {
        HapticsManager.Haptic(HapticType.LightImpact);
        for (var kind = 0; kind < resourcesToDrop.Count; kind++)
        {
            var drop = resourcesToDrop[kind];
            for (var i = 0; drop.resourceToDrop is not null && i < drop.resourcesToDrop; i++)
                Throw(drop.resourceToDrop, drop.resourceAmount, resourcePickDelay * (i + kind * drop.resourcesToDrop));
        }
    }

    private void Throw(ITemplate<Resource> template, int amount, float pickDelay)
    {
        var astray = float.DegreesToRadians(Dice.Game.Between(-scatterAngle, scatterAngle) / 2);
        var push = dropRotation.ToDirection().RotatePointByYAxis(astray) * dropForce.RandomValue(false);
        var pickup = Pool.Take(template, dropPoint.Position + Vector3.UnitY * RESOURCE_SPAWN_Y_OFFSET);
        pickup.Initialize(amount, true);
        pickup.MainRigidbody?.AddForce(push with { Y = dropUpForce });
        pickup.IncreaseFlyDelay(pickDelay);
    }
}

namespace Game;

/// <summary>Drops pickups as its health falls.</summary>
public sealed class DropResourcesUnitComponent : UnitComponent
{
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
        dropResourcesByHealth.Sort(static (one, other) => one.healthFactor.CompareTo(other.healthFactor));
        Respawn();
        if (dropRotation == Vector3.Zero)
            dropRotation = (directionPoint.Position - Node.Position).ToDirection() with { Y = 0 };
    }

    public override void Respawn()
    {
        currentDrop.Clear();
        currentDrop.AddRange(dropResourcesByHealth);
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

    public void DropResources(List<BaseChest.ResourceToDrop> resourcesToDrop) =>
        new PickupFan(dropPoint.Position, dropRotation, scatterAngle, dropForce, dropUpForce, resourcePickDelay).Throw(resourcesToDrop, isFromEnemy: true);
}

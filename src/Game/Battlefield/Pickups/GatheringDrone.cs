namespace Game;

/// <summary>Fetches one pickup after the other, and flies home when there are none.</summary>
public sealed class GatheringDrone : Component, IResourceCollector, IFrameStep, IPhysicsStep
{
    private static readonly Parameter takeOff = "TakeOff";

    public required UnitDataBehaviour unitDataBehaviour;
    public required Body rigidbody;

    /// <summary>Degrees off its way from which it turns on the spot.</summary>
    public float minYAngleDifferenceForStartMove = 7;
    public float resourcesAmountMultiplayer;

    /// <summary>Metres a second, and the share of a turn that is made in one.</summary>
    public float speed, rotationSpeed;
    public DronePropeller propeller;

    /// <summary>Degrees a second.</summary>
    public float propellerRotationSpeed;

    private Resource? targetResource;
    private Vector3 startPosition;

    public Node? RecoursesNotificationParent => unitDataBehaviour.NotificationsTransform;
    public bool CanCollect => true;

    public int MultiplyResourceAmount(int amount) => (int)(resourcesAmountMultiplayer * amount);

    public void Initialize()
    {
        unitDataBehaviour.Animator?.SetTrigger(takeOff);
        startPosition = Node.Position;
    }

    void IFrameStep.FrameStep()
    {
        if (!targetResource.Exists() || !targetResource.IsEnabled)
            targetResource = ResourcesStorage.Instance.GetFirst();
        propeller.AddYAngle(propellerRotationSpeed * Clock.FrameSeconds);
    }

    void IPhysicsStep.PhysicsStep() => Move(targetResource.Exists() ? targetResource.Node.Position : startPosition);

    protected override void Start() => Initialize();

    /// <summary>At its own height.</summary>
    private void Move(Vector3 goal)
    {
        var place = rigidbody.Position;
        var way = (goal - place) with { Y = 0 };
        if (way.IsNothing())
            return;
        var wanted = Turning.Towards(way);
        var before = Turning.ToAngles(rigidbody.Rotation).Y;
        rigidbody.TurnTo(Turning.Blend(rigidbody.Rotation, wanted, Math.Clamp(rotationSpeed * Clock.PhysicsStep, 0, 1)));
        if (MathF.Abs(Turning.Shortest(before, Turning.ToAngles(wanted).Y)) < minYAngleDifferenceForStartMove)
            rigidbody.MoveTo(place + way.ToDirection() * MathF.Min(speed * Clock.PhysicsStep, way.Length()));
    }
}

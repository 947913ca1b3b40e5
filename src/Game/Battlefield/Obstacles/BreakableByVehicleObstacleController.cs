namespace Game;

/// <summary>A fence, a lamp post or a tree: falls over, away from whoever drives into it, and sinks into the ground.</summary>
public sealed class BreakableByVehicleObstacleController : Component, IBreakableByVehicle
{
    /// <summary>Its solid ones. Found by themselves below if none are given.</summary>
    public List<Collider> colliders = [];
    public List<Body> rigidbodies = [];
    public TweenAnimationInfo fellAnimationInfo = new(), hideAnimationInfo = new();

    /// <summary>Degrees.</summary>
    public float fallAngle = 85;

    /// <summary>Metres below the ground.</summary>
    public float hideAmplitude = 3;

    /// <summary>Only when the player did it.</summary>
    public bool isNeedShakeCameraOnBreak;
    public float shakeCameraTime = 0.5f, shakeCameraAmplitude = 0.5f;

    /// <summary>Splinters and noise.</summary>
    public EffectGenerationInfo breakEffect = new();

    private bool isBroken;

    public void Break(bool isEnemy, Node? vehicleTransform)
    {
        if (isBroken)
            return;
        isBroken = true;
        if (!isEnemy)
            HapticsManager.Haptic(HapticType.LightImpact);
        foreach (var collider in colliders)
            collider.IsOn = false;
        foreach (var body in rigidbodies)
            body.IsKinematic = true;
        breakEffect.CreateAndPlayEffect(Node.Position, Node.Rotation);
        var away = vehicleTransform is null ? Node.Forward : (Node.Position - vehicleTransform.Position) with { Y = 0 };
        FallOver(Vector3.Cross(Vector3.UnitY, away.ToDirection()), isNeedShakeCameraOnBreak && !isEnemy);
        hideAnimationInfo.Setup(Node.MoveYTo(-hideAmplitude, hideAnimationInfo.Duration), this).OnDone(Node, static node => node.Destroy());
    }

    /// <summary>For templates: takes all that its node and those below hold.</summary>
    public void FindAll()
    {
        colliders = [.. Node.GetAllBelow<Collider>().Where(static collider => !collider.IsTrigger)];
        rigidbodies = Node.GetAllBelow<Body>();
    }

    protected override void Wake()
    {
        if (colliders.Count == 0)
            FindAll();
    }

    protected override void Destroyed() => Tweens.Kill(this);

    private void FallOver(Vector3 axis, bool shakes)
    {
        var (start, node) = (Node.Rotation, Node);
        var fall = Tweens.Value(0f, fallAngle, fellAnimationInfo.Duration, angle =>
            node.Rotation = Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(angle)) * start);
        fellAnimationInfo.Setup(fall, this);
        if (shakes)
            fall.OnDone(this, static fallen => CameraController.Instance.ShakeCurrentCamera(fallen.shakeCameraTime, fallen.shakeCameraAmplitude));
    }
}

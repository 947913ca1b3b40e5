namespace Game;

/// <summary>Flies in a bow through its target, and sticks where it lands.</summary>
public sealed class Arrow : BaseBullet, IFrameStep, IPhysicsStep, ICollided
{
    private const float MOVE_POINT_ACCURACY = 0.4f;
    private const int CurvePoints = 15;

    /// <summary>Found by themselves on the arrow's node.</summary>
    public Body mainRigidbody = null!;
    public Collider mainCollider = null!;

    /// <summary>Metres a second along the bow.</summary>
    public float speed;

    /// <summary>At its end it sticks in the ground; else it is gone.</summary>
    public bool shouldStayInGround = true;

    /// <summary>Seconds: how long it sticks, and how long it sinks.</summary>
    public float hideDelay = 3, fallTime = 3;
    public ITemplate<EffectHandler>? hitEffectPrefab;
    public EffectHandler? trailEffect;

    private readonly Vector3[] controlPoints = new Vector3[CurvePoints + 1];
    private BaseCharacter? owner;
    private float hitDamage;
    private bool isCritical, canCollide = true, canFly;
    private int nextPointIndex;
    private Tween hideDelayTween, hideModelTween;

    public override float BulletForwardSpeed => speed;
    public bool IsCritical => isCritical;

    public float Damage
    {
        get => hitDamage;
        set => hitDamage = value;
    }

    public void Initialize(bool isCritical)
    {
        this.isCritical = isCritical;
        mainCollider.IsOn = canCollide = canFly = true;
        trailEffect?.Clear();
        nextPointIndex = 0;
        mainRigidbody.IsKinematic = false;
    }

    /// <param name="controlPointYOffset">metres of height for each metre of distance</param>
    public void Fire(BaseUnit targetUnit, float damage, float controlPointYOffset, BaseCharacter owner)
    {
        this.owner = owner;
        hitDamage = damage;
        trailEffect?.PlayEffectWithoutDestroy();
        var start = Node.Position;
        var aim = owner.GetCenterPositionForUnit(targetUnit);
        var top = (aim + start) / 2 + new Vector3(0, Vector3.Distance(start, aim) * controlPointYOffset, 0);
        Path.SampleBezier(start, top, top, aim, controlPoints.AsSpan(0, CurvePoints));

        // Through the target and on, down to where it stands.
        var end = (controlPoints[CurvePoints - 1] - controlPoints[CurvePoints - 2]).ToDirection();
        var steepness = float.DegreesToRadians(end.AngleTo(targetUnit.Node.Position - owner.Node.Position));
        controlPoints[CurvePoints] = aim + end * (Vector3.Distance(targetUnit.Node.Position, aim) / MathF.Cos(steepness));
    }

    /// <summary>It stays where it sticks, and sinks away later.</summary>
    public void StartHide()
    {
        mainRigidbody.IsKinematic = true;
        mainCollider.IsOn = false;
        Node.Rearm(ref hideDelayTween, hideDelay, this, static arrow => arrow.Sink(), TweenClock.Unpaused);
    }

    void IFrameStep.FrameStep()
    {
        if (canFly)
            Node.Forward = controlPoints[nextPointIndex] - Node.Position;
    }

    void IPhysicsStep.PhysicsStep()
    {
        if (!canFly)
            return;
        if (Vector3.Distance(mainRigidbody.Position, controlPoints[nextPointIndex]) < MOVE_POINT_ACCURACY && ++nextPointIndex > CurvePoints)
        {
            canFly = false;
            if (shouldStayInGround)
                StartHide();
            else
                Pool.Return(Node);
            return;
        }
        mainRigidbody.Velocity = (controlPoints[nextPointIndex] - mainRigidbody.Position).ToDirection() * speed;
    }

    void ICollided.Struck(in Collision collision)
    {
        if (!canCollide)
            return;
        canCollide = canFly = false;
        hitEffectPrefab.ShowHit(collision.Point, Turning.FromAngles(collision.Normal));
        if (collision.Other.FindAffected() is { } struck)
        {
            struck.BulletCollided(owner, hitDamage, isCritical);
            Pool.Return(Node);
        }
        else
        {
            StartHide();
        }
    }

    protected override void Wake()
    {
        mainRigidbody ??= Node.Need<Body>();
        mainCollider ??= Node.Need<Collider>();
    }

    private void Sink()
    {
        var ground = Node.Position with { Y = -1 };
        if (hideModelTween.IsActive)
            hideModelTween.SetTo(ground).RestartFromHere();
        else
            hideModelTween = Node.MoveTo(ground, fallTime).OnDone(Node, Pool.Return).LinkTo(Node).Keep();
    }
}

namespace Game;

/// <summary>Flies in a bow to a place on the ground, and bursts there. It comes from the pool.</summary>
public abstract class BaseGrenade : BaseBullet, ILateStep
{
    private const float CONTROL_POINTS_OFFSET_SCALE = 3;
    private const float Y_OFFSET_FOR_GROUND_VFX = 0.1f;

    /// <summary>Found by itself on the grenade's node.</summary>
    public Body rigidbody = null!;

    /// <summary>Radians a second.</summary>
    public float maxAngularVelocity = 7;

    /// <summary>It looks the way it flies, as rockets do.</summary>
    public bool isNeedFollowRotation;

    /// <summary>Spin that it is given, in radians a second.</summary>
    public MinMaxVector3 torqueRandomVector = new();

    /// <summary>The flight takes so many seconds, or else as long as its speed along the ground says.</summary>
    public bool isFlyByTime = true;
    public float flyTime, flySpeed;

    /// <summary>Metres.</summary>
    public float explosionRadius;
    public bool isNeedExplosivePush;
    public float explosionForce;
    public uint explosionLayerMask;
    public EffectGenerationInfo explodeEffectGenerateInfo = new();

    /// <summary>Marks the place where it will land.</summary>
    public EffectGenerationInfo timerEffect = new();
    public EffectHandler? trailEffect;

    protected BaseCharacter? owner;
    protected float damage;
    protected bool isCritical;

    /// <summary>Where it burst.</summary>
    protected Held<EffectHandler> explodeEffect;

    private readonly Path way = new();
    private Vector3 lastPosition;
    private Held<EffectHandler> timerEffectHandler;

    public event Action<BaseGrenade>? OnExplode;

    public override float BulletForwardSpeed => flySpeed;
    public Body Rigidbody => rigidbody;

    /// <summary>The bow of a throw, from its start to where it lands.</summary>
    /// <param name="yControlPointsOffset">metres of height for each metre of distance</param>
    /// <param name="wayPoints">is filled, and tells how finely</param>
    public static void GetCurveWayPoints(Vector3 startPoint, Vector3 landPoint, float yControlPointsOffset, Span<Vector3> wayPoints)
    {
        var along = (landPoint - startPoint) with { Y = 0 } / CONTROL_POINTS_OFFSET_SCALE;
        var lift = new Vector3(0, Vector3.Distance(startPoint, landPoint) * yControlPointsOffset, 0);
        Path.SampleBezier(startPoint, startPoint + along + lift, landPoint - along + lift, landPoint, wayPoints);
    }

    /// <param name="curve">share of the way by share of the time</param>
    /// <param name="bezierCurveResolution">points of the bow</param>
    public virtual void Throw(
        BaseCharacter unit, Vector3 landPoint, Curve curve, float yControlPointsOffset, int bezierCurveResolution, float damage, bool isCritical)
    {
        owner = unit;
        this.damage = damage;
        this.isCritical = isCritical;
        rigidbody.Spin = Vector3.Zero;
        rigidbody.AddSpin(torqueRandomVector.RandomValue());
        var start = Node.Position;
        var distance = new Vector2(landPoint.X - start.X, landPoint.Z - start.Z).Length();
        Span<Vector3> wayPoints = stackalloc Vector3[Math.Max(2, bezierCurveResolution)];
        GetCurveWayPoints(start, landPoint, yControlPointsOffset, wayPoints);
        Node.Follow(way.Straight(wayPoints), isFlyByTime ? flyTime : distance / flySpeed).SetEase(curve)
            .OnDone(this, static grenade => grenade.Explode()).LinkToLife(Node);
        timerEffectHandler = timerEffect.CreateAndPlayEffectNonLooping(landPoint + Vector3.UnitY * Y_OFFSET_FOR_GROUND_VFX);
        lastPosition = start - (wayPoints[1] - wayPoints[0]);
        if (isNeedFollowRotation)
            Node.Forward = wayPoints[1] - wayPoints[0];
        trailEffect?.PlayEffectWithoutDestroy();
    }

    public virtual void Explode()
    {
        OnGrenadeExplode();
        explodeEffect = explodeEffectGenerateInfo.CreateAndPlayEffect(Node.Position + Vector3.UnitY * Y_OFFSET_FOR_GROUND_VFX);
        timerEffectHandler.Value?.Destroy();
        trailEffect?.StopEffect();
        trailEffect?.Clear();
    }

    public void OnGrenadeExplode() => OnExplode?.Invoke(this);

    public virtual void LateStep()
    {
        if (!isNeedFollowRotation)
            return;
        Node.Forward = Node.Position - lastPosition;
        lastPosition = Node.Position;
    }

    protected override void Wake()
    {
        rigidbody ??= Node.Need<Body>();
        rigidbody.MostSpin = maxAngularVelocity;
    }
}

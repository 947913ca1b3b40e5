namespace Game;

/// <summary>Flies out, slows down, turns back and is caught.</summary>
public abstract class BaseBoomerang : BaseBullet, IFrameStep
{
    private const float CatchDistance = 0.2f;

    /// <summary>Found by themselves on the boomerang's node. The collider is a trigger.</summary>
    public Body mainRigidbody = null!;
    public Collider mainCollider = null!;

    /// <summary>Metres a second, and its change a second: slower on the way out, faster on the way back.</summary>
    public float startSpeed, acceleration;
    public MinMaxValue minMaxSpeed = new();

    /// <summary>Seconds on the way out.</summary>
    public float flyTime;

    /// <summary>Degrees in each frame.</summary>
    public float rotateSpeed;
    public ITemplate<EffectHandler>? hitEffectPrefab;
    public EffectHandler? trailEffect;

    /// <summary>It passes through these.</summary>
    public uint ignoreLayerMask;

    protected BaseCharacter? owner;
    protected FlyState flyState;
    protected float hitDamage;
    protected bool isCritical;

    private Node? catchTransform;
    private float flyTimer, currentSpeed;

    /// <summary>It was caught.</summary>
    public event Action? OnFlownBack;

    public override float BulletForwardSpeed => startSpeed;
    public virtual bool IsCritical => isCritical;

    public virtual float Damage
    {
        get => hitDamage;
        set => hitDamage = value;
    }

    public void Fire(BaseUnit targetUnit, float damage, BaseCharacter owner)
    {
        this.owner = owner;
        hitDamage = damage;
        flyState = FlyState.FlyAway;
        flyTimer = 0;
        currentSpeed = startSpeed;
        mainRigidbody.Spin = Vector3.Zero;
        trailEffect?.PlayEffectWithoutDestroy();
        mainRigidbody.Velocity = (owner.GetCenterPositionForUnit(targetUnit) - Node.Position).ToDirection() * startSpeed;
    }

    /// <summary>After <see cref="Fire"/>.</summary>
    /// <param name="catchTransform">where it is caught</param>
    public virtual void Initialize(bool isCritical, Node? catchTransform)
    {
        this.isCritical = isCritical;
        this.catchTransform = catchTransform;
        mainCollider.IsOn = true;
    }

    public virtual void FrameStep()
    {
        Node.Rotation *= Turning.FromYaw(rotateSpeed);
        if (flyState == FlyState.Return)
            FlyBack();
        else if (flyState == FlyState.FlyAway)
            FlyAway();
    }

    public virtual void OnFlyEnd()
    {
        flyState = FlyState.None;
        Pool.Return(Node);
        OnFlownBack?.Invoke();
    }

    protected override void Wake()
    {
        mainRigidbody ??= Node.Need<Body>();
        mainCollider ??= Node.Need<Collider>();
    }

    protected void PlayHitEffect() => hitEffectPrefab.ShowHit(Node.Position, Node.Rotation);

    private void FlyAway()
    {
        if (currentSpeed >= minMaxSpeed.minValue)
            currentSpeed -= acceleration * Clock.FrameSeconds;
        mainRigidbody.Velocity = mainRigidbody.Velocity.ToDirection() * currentSpeed;
        flyTimer += Clock.FrameSeconds;
        if (flyTimer >= flyTime)
            flyState = FlyState.Return;
    }

    /// <summary>Nobody is there to catch it any more: then it is gone at once.</summary>
    private void FlyBack()
    {
        if (currentSpeed <= minMaxSpeed.maxValue)
            currentSpeed += acceleration * Clock.FrameSeconds;
        if (!catchTransform.Exists())
        {
            OnFlyEnd();
            return;
        }
        var way = catchTransform.Position - Node.Position;
        var distance = way.Length();
        if (distance < CatchDistance)
            OnFlyEnd();
        else
            mainRigidbody.Velocity = way / distance * MathF.Min(currentSpeed, distance / Clock.PhysicsStep); // not past the hand
    }
}

namespace Game;

/// <summary>Running and turning.</summary>
public abstract partial class BaseCharacter
{
    private const float DEFAULT_RUN_ANIMATION_THRESHOLD = 0.001f, MAX_X_ROTATION_ANGLE = 45;

    /// <summary>Cosine of half a degree, which nobody sees. Whoever walks in a crowd would else turn a little in each step.</summary>
    private const float Aligned = 0.99996f;

    private static readonly Parameter RunHashKey = "IsRunning", RunMultiplierKey = "RunMultiplier";

    /// <summary>Share of the turn that is made in a second: of the whole body, and of the chest.</summary>
    public float rotationSpeed, bodyRotationSpeed;

    /// <summary>Metres in a step from which it is seen running.</summary>
    public bool shouldOverrideRunAnimationThreshold;
    public float overridenRunAnimationThreshold = 0.008f;

    /// <summary>Turns the chest towards targets.</summary>
    public Node? rotationTransform;
    public float speed = 300;

    /// <summary>The largest push of a step, along x and along z.</summary>
    public float limitedSpeed = 7;

    protected bool canRotateBody = true;

    protected Vector3 lastPosition;

    private (float Sine, float Cosine) bodyTurn = (1, 0);
    private Quaternion rotationTransformStartLocalRotation = Quaternion.Identity;

    /// <summary>
    /// Where the chest sits on the unit, and how it is turned at rest.
    /// Nothing in between ever moves, and to ask there takes longer than to aim.
    /// </summary>
    private Vector3 chestSeat;
    private Quaternion chestSeatTurn = Quaternion.Identity;
    private bool isRunAnimation, isChestTurned;

    /// <summary>Of one physics step.</summary>
    public float Speed => speed * PassingSpeed * Clock.PhysicsStep;
    public float BodyRotationSpeed => bodyRotationSpeed;

    /// <summary>The factor of all passing changes, kept where each step finds it.</summary>
    protected float PassingSpeed { get; private set; } = 1;

    /// <summary>Degrees between where <see cref="RotationTransform"/> points and where the chest looks.</summary>
    protected float BodyRotationAngle { set => bodyTurn = MathF.SinCos(float.DegreesToRadians(value)); }

    /// <summary>Metres covered in the last step.</summary>
    public float LastMoveDistance { get; private set; }
    public Node? RotationTransform { get; private set; }
    protected Vector3 ChestPosition => Position + Vector3.Transform(chestSeat, Rotation);

    protected float RunAnimationThreshold => shouldOverrideRunAnimationThreshold ? overridenRunAnimationThreshold : DEFAULT_RUN_ANIMATION_THRESHOLD;

    public virtual void ChangeRotationTransform(Node? newRotationTransform)
    {
        RotationTransform = newRotationTransform;
        if (newRotationTransform is not null)
        {
            rotationTransformStartLocalRotation = newRotationTransform.LocalRotation;
            var back = Quaternion.Conjugate(Node.Rotation);
            chestSeat = Vector3.Transform(newRotationTransform.Position - Node.Position, back);
            chestSeatTurn = back * (newRotationTransform.Parent?.Rotation ?? Quaternion.Identity);
        }
        currentAimTransform = aimTransform ?? newRotationTransform;
    }

    /// <summary>One physics step towards a point.</summary>
    /// <param name="yOffset">above 0 it is held at this height</param>
    /// <param name="isConstantSpeed">else it goes faster the farther the point is</param>
    public virtual void MoveCharacter(Vector3 point, float yOffset, bool isConstantSpeed, bool isNeedChangeRotation)
    {
        var way = (point - Position) with { Y = 0 };
        var velocity = isConstantSpeed
            ? way.ToDirection() * Speed
            : Vector3.Clamp(way * Speed, new Vector3(-limitedSpeed), new Vector3(limitedSpeed));
        if (yOffset > 0)
            MoveUnitRigidBodyByVelocity(velocity, true, yOffset);
        else if (!isLanded && PlayerController.Instance.MainPointToFollow is { } lead)
            MoveUnitRigidBodyByVelocity(velocity, true, lead.Node.Position.Y);
        else
            MoveUnitRigidBodyByVelocity(velocity, false, 0);
        var position = Position;
        SetMovementAnimation(Vector3.Distance(lastPosition, position));
        if (isNeedChangeRotation)
            SetRotation(way, false);
        lastPosition = position;
    }

    public virtual void SetMovementAnimation(float distance) => LastMoveDistance = distance;

    public void StopMoveAnimation()
    {
        SetMovementAnimation(0);
        lastPosition = Position; // or the next step would count all that came in between
    }

    public virtual void SetRunAnimatorMultiplier(float multiplier) => Animator?.SetFloat(RunMultiplierKey, multiplier);

    public void SetSpeed(float value) => speed = value;

    /// <summary>Turns the whole body; its height does not matter.</summary>
    public virtual void SetRotation(Vector3 direction, bool isInstance)
    {
        var rotation = rigidbody?.Rotation ?? Node.Rotation;
        var ahead = Turning.Ahead(rotation);
        if (ahead.X * direction.X + ahead.Z * direction.Z > Aligned * direction.Length())
            return;
        RetryShot();
        var heading = direction with { Y = 0 };
        var target = heading.IsNothing() ? Quaternion.Identity : Turning.Towards(heading);
        var turned = isInstance ? target : Turning.Blend(rotation, target, Share(rotationSpeed * Clock.PhysicsStep));
        if (rotation is not { X: 0, Z: 0 }) // else it is as upright as it was
            turned = Straighten(turned, rotation);
        if (rigidbody is null)
            Node.Rotation = turned;
        else
            rigidbody.TurnTo(turned);
    }

    /// <summary>Turns the chest.</summary>
    public virtual void SetBodyRotation(Vector3 direction, bool isInstance)
    {
        if (!canRotateBody)
            return;
        RetryShot();
        if (RotationTransform is not { } chest)
            return;
        direction = direction.RotatePointByYAxis(bodyTurn);
        var target = direction.IsNothing() ? Quaternion.Identity : Turning.Towards(direction);
        isChestTurned = true;
        var turn = Quaternion.Conjugate(Rotation * chestSeatTurn) * target;
        chest.LocalRotation = isInstance ? turn : Turning.Blend(chest.LocalRotation, turn, Share(bodyRotationSpeed * Clock.FrameSeconds));
    }

    public void ResetBodyRotation()
    {
        if (!isChestTurned)
            return;
        isChestTurned = false;
        RotationTransform?.LocalRotation = Quaternion.Identity;
    }

    /// <summary>Turns to face somebody, in its own time.</summary>
    public void RotateTo(Node target, TweenAnimationInfo rotateInfo) =>
        rotateInfo.Setup(Node.TurnTowards(target.Position with { Y = Node.Position.Y }, rotateInfo.Duration), Node);

    protected override void ShowChanges()
    {
        base.ShowChanges();
        PassingSpeed = Changes.Speed;
        SetRunAnimatorMultiplier(PassingSpeed);
    }

    private void ShowRunning()
    {
        var isRunning = LastMoveDistance > RunAnimationThreshold;
        if (isRunning == isRunAnimation)
            return;
        isRunAnimation = isRunning;
        Animator?.SetBool(RunHashKey, isRunning);
    }

    /// <summary>Without roll, and with the old pitch as far as that is no headstand.</summary>
    private static Quaternion Straighten(Quaternion turned, Quaternion before)
    {
        var pitch = Math.Clamp(Turning.Shortest(0, Turning.ToAngles(before).X), -MAX_X_ROTATION_ANGLE, MAX_X_ROTATION_ANGLE);
        return Turning.FromAngles(new Vector3(pitch, Turning.ToAngles(turned).Y, 0));
    }

    private static float Share(float share) => Math.Clamp(share, 0, 1);
}

namespace Game;

/// <summary>Running and turning.</summary>
public abstract partial class BaseCharacter
{
    /// <summary>Share of the way to the new direction that is made in a second.</summary>
    public float rotationSpeed, bodyRotationSpeed;
    public bool shouldOverrideRunAnimationThreshold;
    public float overridenRunAnimationThreshold = 0.008f;

    /// <summary>The bone that turns the upper body towards targets.</summary>
    public Node? rotationTransform;
    public float speed = 300;

    /// <summary>Most change of speed in a step, along each axis.</summary>
    public float limitedSpeed = 7;

    protected bool canRotateBody = true;

    /// <summary>Of one physics step.</summary>
    public float Speed => speed * Clock.PhysicsStep;
    public float BodyRotationSpeed => bodyRotationSpeed;
    public float LastMoveDistance { get; protected set; }
    public Node? RotationTransform { get; set; }

    public virtual void ChangeRotationTransform(Node? newRotationTransform) => RotationTransform = newRotationTransform;

    public virtual void SetMovementAnimation(float distance) => LastMoveDistance = distance;

    public virtual void SetRotation(Vector3 direction, bool isInstance) { }

    public virtual void SetBodyRotation(Vector3 direction, bool isInstance) { }

    public virtual void MoveCharacter(Vector3 point, float yOffset, bool isConstantSpeed, bool isNeedChangeRotation) { }

    public virtual void SetRunAnimatorMultiplier(float multiplier) { }

    public void StopMoveAnimation() => SetMovementAnimation(0);

    public void SetSpeed(float value) => speed = value;

    public void ResetBodyRotation() { }

    public void RotateTo(Node target, TweenAnimationInfo rotateInfo) { }

    public void PlayWinDance() { }

    public void StopWinDance() { }

    public void EnableGliderAnimation(bool isEnable) { }
}

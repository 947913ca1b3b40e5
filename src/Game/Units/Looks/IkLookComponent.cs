namespace Game;

/// <summary>Lets the neck and head of a large enemy follow what it looks at.</summary>
public sealed class IkLookComponent : Component, IFrameStep
{
    /// <summary>Share of the way that the gaze makes in a second.</summary>
    public float lookAtSpeed = 2;

    /// <summary>Seconds.</summary>
    public float activationDuration = 1;

    /// <summary>What the constraints aim at.</summary>
    public required Node lookAtPoint;
    public Aim[] lookAtConstraints = [];

    private float[] constraintsWeight = [];
    private Vector3 initialLocalPosition, targetPosition;

    public bool IsLookAtTarget { get; private set; }

    /// <summary>Zero for nothing: it looks ahead again.</summary>
    public void SetTargetPosition(Vector3 position)
    {
        IsLookAtTarget = !position.IsNothing();
        targetPosition = IsLookAtTarget ? position : Node.ToWorldPoint(initialLocalPosition);
    }

    public void EnableConstraints(bool isEnabled)
    {
        for (var i = 0; i < lookAtConstraints.Length; i++)
        {
            var constraint = lookAtConstraints[i];
            if (isEnabled)
                constraint.IsOn = true;
            Tweens.Kill(constraint);
            Tweens.To(
                constraint, static aim => aim.Weight, static (aim, weight) => aim.Weight = weight, isEnabled ? constraintsWeight[i] : 0, activationDuration)
                .LinkTo(Node).OnDone((constraint, isEnabled), static done => done.constraint.IsOn = done.isEnabled);
        }
    }

    void IFrameStep.FrameStep() =>
        lookAtPoint.Position = Vector3.Lerp(lookAtPoint.Position, targetPosition, Math.Clamp(lookAtSpeed * Clock.FrameSeconds, 0, 1));

    protected override void Wake()
    {
        initialLocalPosition = Node.ToLocalPoint(lookAtPoint.Position);
        targetPosition = lookAtPoint.Position;
        constraintsWeight = Array.ConvertAll(lookAtConstraints, static constraint => constraint.Weight);
    }
}

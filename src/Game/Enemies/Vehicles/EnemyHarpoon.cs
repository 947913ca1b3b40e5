namespace Game;

/// <summary>Stops, and turns slowly, for whoever gets behind it.</summary>
public sealed class EnemyHarpoon : EnemyMachine
{
    /// <summary>Share of that turn that is made in a second.</summary>
    public float backRotationSpeed = 0.5f;

    /// <summary>A trigger behind it.</summary>
    public required TriggerEventsTracker backLocalTrigger;

    private bool isBackAttack;
    private float initialRotationSpeed;

    public override void FrameStep()
    {
        base.FrameStep();
        if (isBackAttack && TargetUnit is not { IsAlive: true })
            ChangeAttackInfo(false);
    }

    public override void SetRotation(Vector3 direction, bool isInstance)
    {
        var target = isBackAttack ? TargetUnit : null;
        rotationSpeed = isBackAttack ? backRotationSpeed : initialRotationSpeed;
        base.SetRotation(target is null ? direction : (target.Position - model!.Position).ToDirection(), isInstance);
    }

    protected override void Wake()
    {
        base.Wake();
        initialRotationSpeed = rotationSpeed;
        backLocalTrigger.OnEnter += (_, other) =>
        {
            if (!isBackAttack && IsTarget(other))
                ChangeAttackInfo(true);
        };
        backLocalTrigger.OnExit += (_, other) =>
        {
            if (TargetUnit is null || IsTarget(other))
                ChangeAttackInfo(false);
        };
    }

    private bool IsTarget(Collider collider) => TargetUnit is { } target && collider.Node == target.Node;

    private void ChangeAttackInfo(bool isBackAttack) => isNeedStopOnFight = this.isBackAttack = isBackAttack;
}

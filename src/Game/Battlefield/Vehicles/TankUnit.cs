namespace Game;

/// <summary>Drives slowly, and leaves a wreck that is in the way for a while.</summary>
public sealed class TankUnit : VehicleUnit
{
    private new const float BODY_ROTATION_ANGLE = 180;

    private static readonly Parameter explode = "Explode";

    public EffectHandler? shotEffect;

    /// <summary>Of the wreck.</summary>
    public Collider? deathCollider;

    public override void Initialize()
    {
        base.Initialize();
        BodyRotationAngle = BODY_ROTATION_ANGLE;
    }

    public override void Spawn(Action? callback)
    {
        base.Spawn(callback);
        deathCollider?.IsOn = false;
    }

    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        rigidbody!.IsKinematic = true;
        if (!IsCanPlayDeathAnimation)
            return;
        deathCollider?.IsOn = true;
        Animator?.IsOn = true;
        Animator?.SetTrigger(explode);
    }

    /// <summary>The hull always turns to where it drives, also away from its target.</summary>
    public override void SetRotation(Vector3 direction, bool isInstance) => base.SetRotation(isBackward ? -direction : direction, isInstance);

    protected override void Fire(BaseUnit targetUnit, Vector3 direction)
    {
        base.Fire(targetUnit, direction);
        shotEffect?.PlayEffectWithoutDestroy();
    }

    protected override void ModelStartHiding()
    {
        base.ModelStartHiding();
        deathCollider?.IsOn = false;
    }
}

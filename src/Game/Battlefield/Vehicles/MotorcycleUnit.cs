namespace Game;

/// <summary>Carries more than its driver.</summary>
public sealed class MotorcycleUnit : PlayerCarUnit
{
    private new const float BODY_ROTATION_ANGLE = 90;

    public List<ObjectRagdoll> additionalRagdolls = [];

    public override void Initialize()
    {
        base.Initialize();
        BodyRotationAngle = BODY_ROTATION_ANGLE;
    }

    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        if (!IsCanPlayDeathAnimation)
            return;
        foreach (var rider in additionalRagdolls)
            rider.ThrowOut(soldierDieForce);
    }

    public override void Spawn(Action? callback)
    {
        base.Spawn(callback);
        foreach (var rider in additionalRagdolls)
            rider.SeatAgain();
    }
}

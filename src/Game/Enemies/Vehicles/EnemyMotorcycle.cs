namespace Game;

/// <summary>Carries more than its driver.</summary>
public sealed class EnemyMotorcycle : EnemyMachine
{
    public List<ObjectRagdoll> additionalRagdolls = [];

    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        foreach (var rider in additionalRagdolls)
            ThrowOut(rider);
    }

    public override void Respawn(bool isInstance)
    {
        base.Respawn(isInstance);
        foreach (var rider in additionalRagdolls)
            SeatAgain(rider);
    }

    protected override void StartDisablePhysics()
    {
        base.StartDisablePhysics();
        foreach (var rider in additionalRagdolls)
            rider.DisableRagdoll();
    }
}

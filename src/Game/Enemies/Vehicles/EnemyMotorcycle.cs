namespace Game;

/// <summary>Carries more than its driver.</summary>
public sealed class EnemyMotorcycle : EnemyMachine
{
    public List<ObjectRagdoll> additionalRagdolls = [];

    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        foreach (var rider in additionalRagdolls)
            rider.ThrowOut(soldierDieForce);
    }

    public override void Respawn(bool isInstance)
    {
        base.Respawn(isInstance);
        foreach (var rider in additionalRagdolls)
            rider.SeatAgain();
    }

    protected override void StartDisablePhysics()
    {
        base.StartDisablePhysics();
        foreach (var rider in additionalRagdolls)
            rider.DisableRagdoll();
    }
}

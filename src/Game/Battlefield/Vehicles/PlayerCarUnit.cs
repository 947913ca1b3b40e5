namespace Game;

/// <summary>Has a driver, who is thrown out when it is lost.</summary>
public class PlayerCarUnit : WheeledTransportUnit
{
    public ObjectRagdoll? vehicleSoldier;

    /// <summary>Newtons for one step, on each of his bones.</summary>
    public Vector3 soldierDieForce;

    public override bool ThrowsDriver => IsCanPlayDeathAnimation && vehicleSoldier is not null;

    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        if (ThrowsDriver)
            vehicleSoldier!.ThrowOut(soldierDieForce);
    }

    public override void Spawn(Action? callback)
    {
        base.Spawn(callback);
        vehicleSoldier?.SeatAgain();
    }
}

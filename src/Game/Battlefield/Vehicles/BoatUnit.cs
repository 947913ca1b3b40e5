namespace Game;

/// <summary>Breaks on the shore when it is steered there, and forgives whoever only rubs along it.</summary>
public sealed class BoatUnit : VehicleUnit
{
    /// <summary>Metres from the middle of a stretch of the shore, for as long as it may still touch that.</summary>
    private const float Near = 4.5f;

    /// <summary>Of the steered direction, towards the land: less than that only rubs along it.</summary>
    private const float Aground = 0.85f;

    private GroundObstacle? bank;

    public override void Struck(in Collision collision)
    {
        base.Struck(collision);
        if (isInitialized && isAlive && collision.Other.Node.GetAbove<GroundObstacle>() is { } touched)
            bank = touched;
    }

    /// <summary>Its bow is where it goes, also away from its target.</summary>
    public override void SetRotation(Vector3 direction, bool isInstance) => base.SetRotation(isBackward ? -direction : direction, isInstance);

    public override void PhysicsStep()
    {
        base.PhysicsStep();
        if (!isAlive || !bank.Exists() || followPoint is not { } lead)
            return;
        if (Vector3.Distance(bank.Node.Position, Position) > Near)
            bank = null;
        else if (Vector3.Dot(lead.Direction, bank.ashore.ToDirection()) > Aground)
            Kill(null);
    }

    /// <summary>Wherever it ends, the squad comes ashore.</summary>
    public override void Kill(BaseUnit? killer)
    {
        bank = null;
        if (followPoint.Exists() && Scenes.FindAll<GroundObstacle>().MinBy(shore => Vector3.Distance(shore.Landing, Position)) is { } shore)
            followPoint.Node.Position = PlayerController.Instance.Node.Position = shore.Landing;
        base.Kill(killer);
    }
}

namespace Game;

/// <summary>Breaks on the shore.</summary>
public sealed class BoatUnit : VehicleUnit
{
    public override void Struck(in Collision collision)
    {
        base.Struck(collision);
        if (isInitialized && isAlive && collision.Other.Node.GetAbove<GroundObstacle>() is not null)
            Kill(null);
    }
}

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

    /// <summary>Wherever it ends, the squad comes ashore.</summary>
    public override void Kill(BaseUnit? killer)
    {
        if (PlayerController.Instance.MainPointToFollow is { } lead && Scenes.FindAll<GroundObstacle>().MinBy(shore => Vector3.Distance(shore.Landing, Position)) is { } shore)
            lead.Node.Position = shore.Landing with { Y = lead.Position.Y };
        base.Kill(killer);
    }
}

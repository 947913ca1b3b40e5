namespace Game;

/// <summary>A friend who walks his round, and stops to fight whoever comes near.</summary>
public class PatrolSoldier : BasePlayer
{
    /// <summary>Metres.</summary>
    public float minDistanceToChangeWayPoint;

    /// <summary>After the last one comes the first. Without any he stands.</summary>
    public List<Node> wayPoints = [];

    private int currentWayPointId;

    /// <summary>Somebody stands in his way, for whom he waits.</summary>
    protected virtual bool IsHeldUp => false;

    public void SetWayPoint(List<Node> points)
    {
        wayPoints = points;
        currentWayPointId = 0;
        foreach (var point in points)
            point.Position = point.Position with { Y = 0 };
    }

    public override void PhysicsStep()
    {
        base.PhysicsStep();
        if (wayPoints.Count > 0 && Vector3.Distance(Position, wayPoints[currentWayPointId].Position) < minDistanceToChangeWayPoint)
            currentWayPointId = (currentWayPointId + 1) % wayPoints.Count;
        if (!isAlive || IsInFight || wayPoints.Count == 0 || IsHeldUp)
            StopMoveAnimation();
        else
            MoveCharacter(wayPoints[currentWayPointId].Position, 0, isConstantSpeed: true, isNeedChangeRotation: true);
    }
}

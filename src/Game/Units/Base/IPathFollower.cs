namespace Game;

/// <summary>Can be sent along a route.</summary>
public interface IPathFollower
{
    /// <param name="customXOffset">metres to the side; from 10 on, the follower's speed decides</param>
    /// <param name="shouldPreserveOffset">keeps the offset of the old route, if there is one</param>
    void SetMovementByPoints(List<Node> points, float customXOffset, bool shouldPreserveOffset);

    /// <summary>The point that it walks to counts as reached from so many metres.</summary>
    void ChangeThreshHoldForNextCurrentPoint(float threshHold);
}

namespace Game;

public abstract class BaseUnit : Component
{
    /// <summary>Its centre, or a point beside it along its own axes.</summary>
    public virtual Vector3 GetCenterUnitPosition(Vector3 offset) => Node.ToWorldPoint(offset);
}

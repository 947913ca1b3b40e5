namespace Game;

/// <summary>A member of the squad.</summary>
public class FollowerPlayer : BasePlayer, IResourceCollector
{
    protected PointToFollow? followPoint;

    /// <summary>The slot: metres from the lead point.</summary>
    public Vector3 FollowOffset { get; set; }

    public virtual Node? RecoursesNotificationParent => unitDataBehaviour?.NotificationsTransform;
    public virtual bool CanCollect => IsAlive;

    public void Initialize(Vector3 offset, PointToFollow pointToFollow)
    {
        (FollowOffset, followPoint) = (offset, pointToFollow);
        Initialize();
    }

    public virtual int MultiplyResourceAmount(int amount) => amount;
}

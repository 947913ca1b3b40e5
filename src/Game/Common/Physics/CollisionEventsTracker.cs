namespace Game;

/// <summary>What a solid collider strikes.</summary>
public sealed class CollisionEventsTracker : ColliderEventsTracker<Collision>, ICollided
{
    void ICollided.Struck(in Collision collision) => Enter(collision);
}

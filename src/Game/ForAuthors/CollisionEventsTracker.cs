namespace Game;

/// <summary>What a solid collider strikes, and what it no longer touches.</summary>
public sealed class CollisionEventsTracker : ColliderEventsTracker<Collision>, ICollided
{
    void ICollided.Struck(in Collision collision) => Enter(collision);
    void ICollided.Parted(in Collision collision) => Exit(collision);
}

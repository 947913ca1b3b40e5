namespace Game;

/// <summary>Who enters and leaves a trigger.</summary>
public sealed class TriggerEventsTracker : ColliderEventsTracker<Collider>, ITouched
{
    void ITouched.Entered(Collider own, Collider other) => Enter(other);
    void ITouched.Left(Collider own, Collider other) => Exit(other);
}

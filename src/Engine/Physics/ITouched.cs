namespace Engine;

/// <summary>
/// A component that hears who enters and leaves the triggers on its own node, and which triggers the node's colliders enter and leave.
/// Each pair of colliders counts for itself. Whoever is switched off, pooled or destroyed inside leaves without a word.
/// </summary>
public interface ITouched
{
    void Entered(Collider own, Collider other) { }
    void Left(Collider own, Collider other) { }
}

namespace Game;

/// <summary>Passes on who enters and leaves the triggers on its node, to those who stand elsewhere.</summary>
public class TriggerCollisionChecker : Component, ITouched
{
    public event Action<Collider>? OnEnter, OnExit;

    void ITouched.Entered(Collider own, Collider other) => OnEnter?.Invoke(other);
    void ITouched.Left(Collider own, Collider other) => OnExit?.Invoke(other);
}

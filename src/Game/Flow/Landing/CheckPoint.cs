namespace Game;

/// <summary>A point of the map. The squad starts and comes back at the first one.</summary>
public sealed class CheckPoint : Component, ITouched
{
    public Node? startTransform;
    public bool isOneOffCheckPoint;
    public bool isSavedCheckPoint = true;

    public event Action<CheckPoint>? OnPlayerCollided;

    public Vector3 StartPosition => (startTransform ?? Node).Position;
    public bool IsSavedCheckPoint => isSavedCheckPoint;

    /// <summary>One that serves only once disappears.</summary>
    public void SetCheckPointActive(bool isActive)
    {
        if (isActive && isOneOffCheckPoint)
            Node.IsOn = false;
    }

    void ITouched.Entered(Collider own, Collider other)
    {
        if (other.Get<FollowerPlayer>() is not null)
            OnPlayerCollided?.Invoke(this);
    }

    void ITouched.Left(Collider own, Collider other) { }
}

namespace Game;

/// <summary>Stands in the enemies' way, and wears out.</summary>
public abstract class BaseObstacle : Component
{
    /// <summary>Used up.</summary>
    public event Action<BaseObstacle>? OnKilled;

    public abstract void StartWork();

    public abstract void StopWork();

    protected virtual void Killed() => OnKilled?.Invoke(this);
}

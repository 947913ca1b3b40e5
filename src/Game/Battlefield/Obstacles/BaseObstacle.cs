namespace Game;

/// <summary>Lies in the enemies' way, and wears out.</summary>
public abstract class BaseObstacle : Component
{
    /// <summary>For those that nobody has to buy.</summary>
    public bool shouldWorkImmediate;

    /// <summary>Used up.</summary>
    public event Action<BaseObstacle>? OnKilled;

    /// <summary>Of what it can bear, while it works.</summary>
    public virtual float Left => 1;

    public abstract void StartWork();

    /// <summary>Only so much is left of it.</summary>
    public virtual void Wear(float left) { }

    public abstract void StopWork();

    protected virtual void Killed() => OnKilled?.Invoke(this);

    /// <summary>It leaves the field. One that stands in the level waits there to be bought again.</summary>
    protected void UseUp()
    {
        Pool.Return(Node);
        Killed();
    }

    protected override void Start()
    {
        if (shouldWorkImmediate)
            StartWork();
    }
}

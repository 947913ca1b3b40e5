namespace Game;

/// <summary>Bursts into pickups.</summary>
public partial class BaseChest : Component
{
    public event Action<BaseChest>? OnResourcesDropped;

    public virtual void Initialize() { }

    protected void RaiseResourcesDropped() => OnResourcesDropped?.Invoke(this);
}

namespace Game;

/// <summary>Passes on contacts together with the collider for which it stands.</summary>
public abstract class ColliderEventsTracker<T> : Component
{
    /// <summary>The first one on its node, unless set.</summary>
    public Collider? mainCollider;

    public event Action<Collider, T>? OnEnter, OnExit;

    public Collider? Collider => mainCollider;

    /// <summary>Lets the collider be met again.</summary>
    public new void Enable() => SwitchCollider(true);

    public new void Disable() => SwitchCollider(false);

    protected override void Wake()
    {
        if (!mainCollider.Exists())
            mainCollider = Get<Collider>();
    }

    protected void Enter(T info) => OnEnter?.Invoke(mainCollider!, info);
    protected void Exit(T info) => OnExit?.Invoke(mainCollider!, info);

    private void SwitchCollider(bool isOn)
    {
        if (mainCollider.Exists())
            mainCollider.IsOn = isOn;
    }
}

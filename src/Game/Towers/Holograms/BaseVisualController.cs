namespace Game;

/// <summary>Shows what will stand in a place, and how much of it is paid.</summary>
public abstract class BaseVisualController : Component
{
    public BaseAnimation? showHideAnimation;

    /// <summary>For a tower's level; nothing is paid yet.</summary>
    public abstract void Initialize(int upgradeNumber);

    /// <param name="factor">from 0, nothing paid, to 1</param>
    public abstract void ChangeFactor(float factor);

    public virtual void Show()
    {
        Node.IsOn = true;
        showHideAnimation?.Show();
    }

    public void Hide(Action? callback = null)
    {
        if (showHideAnimation is null)
            PutAway(callback);
        else
            showHideAnimation.Hide(callback: () => PutAway(callback));
    }

    private void PutAway(Action? callback)
    {
        Node.IsOn = false;
        callback?.Invoke();
    }
}

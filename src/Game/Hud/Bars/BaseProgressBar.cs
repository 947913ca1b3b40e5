namespace Game;

/// <summary>Something that runs or fills up, and is seen only meanwhile.</summary>
public abstract class BaseProgressBar : Component
{
    /// <summary>Without one it comes and goes at once.</summary>
    public BaseAnimation? showHideAnimation;

    public virtual void Show()
    {
        Node.IsOn = true;
        showHideAnimation?.Show();
    }

    public virtual void Hide(bool isImmediately = false)
    {
        if (showHideAnimation is null)
            Node.IsOn = false;
        else
            showHideAnimation.Hide(isImmediately, () => Node.IsOn = false);
    }
}

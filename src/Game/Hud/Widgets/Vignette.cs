namespace Game;

/// <summary>The red edge of the screen while the base is being hit.</summary>
public sealed class Vignette : Singleton<Vignette>
{
    /// <summary>A loop on its node goes on while it is shown.</summary>
    public BaseAnimation? showHideAnimation;

    /// <summary>Seconds after the last call that asked for it.</summary>
    public float autoHideTime = 2;

    private Tween autoHideTween;

    private bool IsShown => showHideAnimation is { IsShow: true };

    /// <param name="isAutoHide">goes by itself some time after the last call</param>
    public void TryShow(bool isAutoHide)
    {
        if (!IsShown)
        {
            Node.IsOn = true;
            showHideAnimation?.Show();
        }
        if (!isAutoHide)
            return;
        if (autoHideTween.IsActive)
            autoHideTween.Restart();
        else
            autoHideTween = Tweens.Delay(autoHideTime, this, static vignette => vignette.TryHide()).LinkTo(Node).Keep();
    }

    public void TryHide()
    {
        if (IsShown)
            showHideAnimation?.Hide(callback: () => Node.IsOn = false);
    }

    protected override void Start()
    {
        if (!IsShown)
            Node.IsOn = false;
    }
}

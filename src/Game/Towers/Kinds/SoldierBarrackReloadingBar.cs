namespace Game;

/// <summary>Fills up until the next soldiers come out.</summary>
public sealed class SoldierBarrackReloadingBar : Component
{
    public BaseAnimation showHideAnimation = null!;
    public UnitBar reloadingImage = null!;

    /// <param name="reloadingTime">in seconds</param>
    public void Show(float reloadingTime)
    {
        Node.IsOn = true;
        reloadingImage.Filled = 0;
        showHideAnimation.Show();
        Tweens.Value(reloadingImage, 0f, 1f, reloadingTime, static (image, filled) => image.Filled = filled)
            .OnDone(this, static bar => bar.Hide()).LinkTo(Node);
    }

    public void Hide() => showHideAnimation.Hide(callback: () => Node.IsOn = false);
}

namespace Game;

/// <summary>Fills up until the next soldiers come out.</summary>
public sealed class SoldierBarrackReloadingBar : BaseProgressBar
{
    public required UnitBar reloadingImage;

    /// <param name="reloadingTime">in seconds</param>
    public void Show(float reloadingTime)
    {
        reloadingImage.Filled = 0;
        Show();
        Tweens.Value(reloadingImage, 0f, 1f, reloadingTime, static (image, filled) => image.Filled = filled)
            .OnDone(this, static bar => bar.Hide()).LinkTo(Node);
    }
}

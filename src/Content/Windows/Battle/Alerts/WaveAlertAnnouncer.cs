namespace Content;

/// <summary>A mark with two looks: a wave that is to come from there, and one that comes.</summary>
public sealed class WaveAlertAnnouncer : UiAlertAnnouncer
{
    public required WaveAnnouncerImage enabledImage, disabledImage;

    public void ChangeImageSprite(bool isEnabled)
    {
        var (shown, hidden) = isEnabled ? (enabledImage, disabledImage) : (disabledImage, enabledImage);
        shown.Show(isImmediately: !isEnabled);
        hidden.Hide(isImmediately: !isEnabled);
    }

    /// <summary>Lets its pictures grow out of nothing.</summary>
    public void ShowAnnouncers()
    {
        enabledImage.scaleAnimation?.Show();
        disabledImage.scaleAnimation?.Show();
    }

    public void HideAnnouncers()
    {
        enabledImage.scaleAnimation?.Hide();
        disabledImage.scaleAnimation?.Hide();
    }

    public sealed record WaveAnnouncerImage(Node image, BaseAnimation fadeAnimation, BaseAnimation? scaleAnimation = null)
    {
        internal void Show(bool isImmediately)
        {
            image.IsOn = true;
            fadeAnimation.Show(isImmediately);
        }

        internal void Hide(bool isImmediately) => fadeAnimation.Hide(isImmediately, () => image.IsOn = false);
    }
}

namespace Content;

/// <summary>A button that does one of two things, and says which.</summary>
public sealed class DualButton
{
    public required CustomButton customButton;
    public required Label text;
    public required Panel image;
    public required PanelStyle firstStateSprite, secondStateSprite;
    public required string firstStateTextKey, secondStateTextKey;

    /// <summary>It stays locked if it was.</summary>
    public void ChangeState(bool isFirstState)
    {
        text.Text = PlexaController.GetLocalizedString(isFirstState ? firstStateTextKey : secondStateTextKey);
        var isLocked = customButton.IsLocked;
        if (isLocked)
            customButton.Unlock();
        image.Style = isFirstState ? firstStateSprite : secondStateSprite;
        if (isLocked)
            customButton.Lock();
    }
}

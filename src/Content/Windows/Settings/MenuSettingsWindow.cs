namespace Content;

public sealed class MenuSettingsWindow : SettingsWindow
{
    public required CustomButton withDrawConsentButton;

    /// <summary>The height of the last row, for consent and support. Without either it is missing.</summary>
    public float otherButtonsOffset;

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        withDrawConsentButton.Node.IsOn = PlexaController.IsNeedShowGdpr;
        UpdateBackgroundSize();
    }

    protected override bool TrySetupHomeButton() => false;

    /// <summary>The upper edge stays where it is.</summary>
    private void UpdateBackgroundSize()
    {
        var missing = withDrawConsentButton.Node.IsOn || supportButton.Node.IsOn ? 0 : otherButtonsOffset;
        backgroundRectTransform.Height = originalBackSize.Y - missing;
        backgroundRectTransform.Y = originalBackPosition.Y + missing / 2;
    }
}

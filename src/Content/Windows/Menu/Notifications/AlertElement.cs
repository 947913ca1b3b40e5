namespace Content;

/// <summary>A badge on a button or card.</summary>
public sealed class AlertElement : Component, ILateStep, ITranslated
{
    /// <summary>Scrolled into sight, once for each <see cref="SetBounds"/>.</summary>
    public event Action<AlertElement>? OnAlertBecomeVisible;

    public required Image backgroundImage, iconImage;
    public required Label alertText;

    private Rect? boundsTransform;
    private string? textKey;

    /// <param name="bounds">where it can be seen</param>
    public void SetBounds(Rect bounds) => boundsTransform = bounds;

    /// <param name="offset">from the middle of what it lies on, in shares of its size</param>
    public void Show(NotificationInfo info, Vector2 offset)
    {
        backgroundImage.Picture = info.alertBackgroundSprite;
        iconImage.Picture = info.alertIconSprite;
        iconImage.Node.IsOn = info.alertIconSprite is not null;
        textKey = info.alertText;
        alertText.Node.IsOn = !textKey.IsNullOrEmpty();
        Translate();
        Node.Rect.At = Spot.Centre + offset;
        Node.Rect.Own = Spot.Centre;
    }

    public void Translate() => alertText.Text = textKey.IsNullOrEmpty() ? "" : PlexaController.GetLocalizedString(textKey);

    void ILateStep.LateStep()
    {
        if (boundsTransform is not { } bounds || !bounds.Contains(new Vector2(Node.Position.X, Node.Position.Y)))
            return;
        boundsTransform = null;
        OnAlertBecomeVisible?.Invoke(this);
    }
}

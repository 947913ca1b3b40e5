namespace Content;

/// <summary>Shows the card that looks for its place. The field behind it stays free.</summary>
public sealed class PlacingCardWindow : BaseWindow
{
    public required UnitCard unitCard;
    public required CustomButton closeButton;

    public event Action? OnCloseButtonClicked;

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        if (screenInfo is PlacingCardWindowInfo info)
            unitCard.Initialize(info.cardSavedInfo);
    }

    protected override void Wake() => closeButton.OnClick += _ => OnCloseButtonClicked?.Invoke();
}

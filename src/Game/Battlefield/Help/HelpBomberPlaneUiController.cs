namespace Game;

/// <summary>Offers the bomber.</summary>
public sealed class HelpBomberPlaneUiController : HelpOfferButton
{
    static HelpBomberPlaneUiController() => App.AtReset(static () => OnHelpButtonClicked = null);

    /// <summary>It was paid for.</summary>
    public static event Action? OnHelpButtonClicked;

    public override string RewardOfferName => PlexaApp.RewardedHelpBomberPlane;

    protected override void Granted() => OnHelpButtonClicked?.Invoke();

    protected override void Wake()
    {
        base.Wake();
        HelpBomberPlaneController.OnNeedShowButton += Show;
        HelpBomberPlaneController.OnNeedHideButton += Hide;
    }

    protected override void Destroyed()
    {
        HelpBomberPlaneController.OnNeedShowButton -= Show;
        HelpBomberPlaneController.OnNeedHideButton -= Hide;
    }
}

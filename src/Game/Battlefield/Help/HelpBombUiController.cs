namespace Game;

/// <summary>Offers the bomb.</summary>
public sealed class HelpBombUiController : HelpOfferButton
{
    static HelpBombUiController() => App.AtReset(static () => OnButtonClicked = null);

    /// <summary>It was paid for.</summary>
    public static event Action? OnButtonClicked;

    public override string RewardOfferName => PlexaApp.RewardedHelpBomb;

    protected override void Granted() => OnButtonClicked?.Invoke();

    protected override void Wake()
    {
        base.Wake();
        HelpBombController.OnNeedShowButton += Show;
        HelpBombController.OnNeedHideButton += Hide;
    }

    protected override void Destroyed()
    {
        HelpBombController.OnNeedShowButton -= Show;
        HelpBombController.OnNeedHideButton -= Hide;
    }
}

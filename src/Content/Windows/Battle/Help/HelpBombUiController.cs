namespace Content;

/// <summary>Offers the bomb.</summary>
public sealed class HelpBombUiController : HelpOfferButton
{
    public override string RewardOfferName => PlexaApp.RewardedHelpBomb;

    protected override void Granted() => HelpBombController.TellOfPayment();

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

namespace Content;

/// <summary>Offers the bomber.</summary>
public sealed class HelpBomberPlaneUiController : HelpOfferButton
{
    public override string RewardOfferName => PlexaApp.RewardedHelpBomberPlane;

    protected override void Granted() => HelpBomberPlaneController.TellOfPayment();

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

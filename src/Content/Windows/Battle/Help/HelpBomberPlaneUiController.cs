namespace Content;

/// <summary>Offers the bomber.</summary>
public sealed class HelpBomberPlaneUiController() : HelpOfferButton("Air raid", Icons.Bomber, Panels.Blue)
{
    public override string RewardOfferName => PlexaApp.RewardedHelpBomberPlane;

    protected override void Granted() => HelpBomberPlaneController.TellOfPayment();

    protected override void Wake()
    {
        base.Wake();
        HelpBomberPlaneController.OnNeedShowButton += Offer;
        HelpBomberPlaneController.OnNeedHideButton += Withdraw;
    }

    protected override void Destroyed()
    {
        HelpBomberPlaneController.OnNeedShowButton -= Offer;
        HelpBomberPlaneController.OnNeedHideButton -= Withdraw;
    }
}

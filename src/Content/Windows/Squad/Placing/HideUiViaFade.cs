namespace Content;

/// <summary>Fades its node's group out while a card looks for its place on the field, and while a package is opened: nothing lies over either.</summary>
public sealed class HideUiViaFade : Component
{
    public TweenAnimationInfo showHideAnimationInfo = new(0.2f, 0) { isNeedIgnoreTimeScale = true };

    private Tween fade;

    public void Hide(bool shouldHide)
    {
        var group = Node.Need<Group>();
        group.ButtonsWork = group.CatchesPresses = !shouldHide;
        fade.Kill();
        fade = showHideAnimationInfo.Setup(group.FadeTo(shouldHide ? 0 : 1, showHideAnimationInfo.Duration), Node);
    }

    protected override void Wake()
    {
        PlacingCardsController.OnPlacing += Hide;
        ShopMenuController.OnPackageWindowShowed += Hide;
    }

    protected override void Destroyed()
    {
        PlacingCardsController.OnPlacing -= Hide;
        ShopMenuController.OnPackageWindowShowed -= Hide;
    }
}

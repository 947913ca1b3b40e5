namespace Content;

/// <summary>
/// Fades its node's group out while a card looks for its place on the field, and while a package is looked at or opened: nothing lies over them.
/// </summary>
public sealed class HideUiViaFade : Component
{
    private const float Seconds = 0.2f;

    private Tween fade;

    public void Hide(bool shouldHide)
    {
        var group = Node.Need<Group>();
        group.ButtonsWork = group.CatchesPresses = !shouldHide;
        fade.Kill();
        fade = group.FadeTo(shouldHide ? 0 : 1, Seconds).SetEase(Ease.Linear).SetClock(TweenClock.Real).LinkTo(Node);
    }

    protected override void Wake()
    {
        PlacingCardsController.OnPlacing += Hide;
        ShopMenuController.OnPackageWindowShowed += Hide;
        PackagePreview.OnPreviewPackageShowed += Hide;
    }

    protected override void Destroyed()
    {
        PlacingCardsController.OnPlacing -= Hide;
        ShopMenuController.OnPackageWindowShowed -= Hide;
        PackagePreview.OnPreviewPackageShowed -= Hide;
    }
}

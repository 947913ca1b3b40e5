namespace Content;

/// <summary>A stage on which nothing stands but the package that is being opened. Its camera makes the picture that the window shows.</summary>
public sealed partial class ShopMenuController
{
    private const int PictureSide = 1024;

    public required Camera packageVisualCamera;
    public required Node packageVisualParent;

    /// <summary>While the package waits to be opened.</summary>
    public List<TweenPlayer> packageIdleAnimations = [];

    /// <summary>Bring it back to where it stood.</summary>
    public List<TweenPlayer> packageReturnToNormalAnimations = [];

    private OpenPackageView? spawnedPackageVisual;
    private PictureTarget? packageRenderTexture;

    private void SetStage(OpenPackageWindowInfo info, ITemplate<OpenPackageView>? view)
    {
        packageVisualCamera.Target = packageRenderTexture ??= new PictureTarget(PictureSide, PictureSide);
        packageVisualCamera.IsOn = true;
        spawnedPackageVisual?.Node.Destroy();
        spawnedPackageVisual = view?.Create(packageVisualParent);
        spawnedPackageVisual?.OnOpened += PackageView_OnOpened;
        foreach (var animation in packageIdleAnimations)
            animation.PlayForwards();
        info.packageRenderTexture = packageRenderTexture;
        info.openPackageView = spawnedPackageVisual;
        info.availableRewardTypesForBoost = availableRewardTypesForBoost;
    }

    private void CloseStage() => packageVisualCamera.IsOn = false;

    private void PackageView_OnOpened()
    {
        foreach (var animation in packageIdleAnimations)
            animation.Pause();
        foreach (var animation in packageReturnToNormalAnimations)
            animation.Rebuild();
    }
}

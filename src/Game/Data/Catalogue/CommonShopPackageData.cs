namespace Game;

public sealed class CommonShopPackageData
{
    public string LabelTextKey = "";

    /// <summary>What opens before the player's eyes.</summary>
    public ITemplate<OpenPackageView>? packVisualPrefab;
    public IPicture? iconSprite;
    public IPicture? shopBackgroundSprite;
    public string packageKey = "";

    public string PackageName => PlexaController.GetLocalizedString(packageKey);
}

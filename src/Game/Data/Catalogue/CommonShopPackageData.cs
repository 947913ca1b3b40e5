namespace Game;

public sealed class CommonShopPackageData
{
    public string LabelTextKey = "";

    /// <summary>What opens before the player's eyes.</summary>
    public ITemplate<OpenPackageView>? packVisualPrefab;
    public IPicture? iconSprite;
    public IPicture? shopBackgroundSprite;
    public IPicture? shopBigBackgroundSprite;
    public IPicture? titleBackgroundSprite;
    public IPicture? labelSprite;
    public IPicture? glowSprite;
    public IPicture? containsPanelBackgroundSprite;
    public IPicture? containsPanelItemNameBackgroundSprite;
    public IPicture? containsPanelItemBackgroundSprite;
    public IPicture? blackout;
    public IPicture? infoButtonSprite;
    public Colour containsPanelItemContentColor = Colour.White;
    public string packageKey = "";

    public string PackageName => PlexaController.GetLocalizedString(packageKey);
}

namespace Content;

/// <summary>Praises a package, in the corner of its card.</summary>
public sealed class PackageLabel
{
    public required Node parent;
    public required Image image;
    public required Label multiplayerText, contentText;

    public void Fill(PackLabelInfo? info, CommonShopPackageData look)
    {
        parent.IsOn = info?.multiplayerText is { Length: > 0 };
        image.Picture = look.labelSprite;
        contentText.Text = PlexaController.GetLocalizedString(look.LabelTextKey);
        multiplayerText.Text = info?.multiplayerText ?? "";
    }
}

namespace Content;

/// <summary>Opens a larger view of a package.</summary>
public sealed class PackPanelInfoButton : CustomButton
{
    public void SetSprite(IPicture? sprite) => Image?.Picture = sprite;
}

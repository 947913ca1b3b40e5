namespace Content;

/// <summary>Multiplies a reward for an advertisement, or for nothing once it was made free.</summary>
public sealed class BoostPackageButton : CustomButton
{
    /// <summary>Takes the place of the button's picture.</summary>
    public IPicture? freeButtonSprite;
    public required Label text;
    public float freeTextSize;
    public required Node adsImage;

    public bool IsFree { get; private set; }

    public void MakeFree()
    {
        IsFree = true;
        text.LetterSize = freeTextSize;
        text.Rect.X = 0;
        adsImage.IsOn = false;
        if (freeButtonSprite is not null)
            Image?.Picture = freeButtonSprite;
    }
}

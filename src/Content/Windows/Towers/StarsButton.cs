namespace Content;

/// <summary>Shows the tower as it is with so many stars.</summary>
public sealed class StarsButton : CustomButton
{
    public required IPicture selectedSprite, unSelectedSprite;

    /// <summary>Where the line below the buttons lies while this one is chosen: it leaves a gap there.</summary>
    public required Rect mask1RectTransform, mask2RectTransform;
    public int starsCount;

    public int StarsCount => starsCount;

    public void Select() => Image?.Picture = selectedSprite;

    public void UnSelect() => Image?.Picture = unSelectedSprite;
}

namespace Content;

/// <summary>How a part of the menu looks in the bar.</summary>
public sealed class ButtonInfo
{
    public required IPicture icon;
    public required string nameKey;

    /// <summary>Place and size of the icon.</summary>
    public Vector2 iconAnchors, size;

    /// <summary>How far the icon of the chosen part moves.</summary>
    public Vector2 selectedIconAnchorsOffset;

    public string Name => PlexaController.GetLocalizedString(nameKey);
}

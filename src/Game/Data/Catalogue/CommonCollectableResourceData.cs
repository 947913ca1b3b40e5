namespace Game;

/// <summary>A currency.</summary>
public sealed class CommonCollectableResourceData
{
    public IPicture? mainIcon;
    public IPicture? highQualityMainIcon;
    public IPicture? iconForRewardItem;
    public Colour notificationColor = Colour.White;

    /// <summary>Its balance hides itself after a while.</summary>
    public bool shouldHideCurrencyBar;

    /// <summary>To that in which it was found, and not to the player.</summary>
    public bool belongsToLevel;

    /// <summary>Whoever leaves the level in an early wave loses what that wave brought.</summary>
    public bool isLostWithWave;

    /// <summary>What flies to the balance.</summary>
    public ITemplate<BaseAnimation>? flyUiObjectPrefab;
    public string resourceKey = "";

    /// <summary>What lies on the battlefield.</summary>
    public ITemplate<Resource>? resourcePrefab;

    public string ResourceName => PlexaController.GetLocalizedString(resourceKey);
}

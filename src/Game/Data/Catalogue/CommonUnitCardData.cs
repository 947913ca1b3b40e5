namespace Game;

/// <summary>A kind of soldier.</summary>
public sealed class CommonUnitCardData
{
    public IPicture? unitSprite;
    public IPicture? unitInfoPopupSprite;
    public IPicture? upgradeCardSprite;
    public IPicture? upgradeCardSpriteForRewardItem;
    public IPicture? infoUpgradeCardSprite;
    public string unitKey = "";

    /// <summary>Stands on the squad field of the menu.</summary>
    public ITemplate<Component>? cardVisualUnitPrefab;

    /// <summary>Higher ones come first in lists of cards.</summary>
    public int priority;

    /// <summary>The ladder that merged cards climb, and the skills of each step.</summary>
    public OrderedDictionary<RarityType, SkillData> skillsByRarity = [];

    public IPicture? UnitSprite => unitSprite;
    public IPicture? UnitInfoPopupSprite => unitInfoPopupSprite;
    public IPicture? UpgradeCardSprite => upgradeCardSprite;
    public IPicture? UpgradeCardSpriteForRewardItem => upgradeCardSpriteForRewardItem;
    public IPicture? InfoUpgradeCardSprite => infoUpgradeCardSprite;
    public ITemplate<Component>? CardVisualUnitPrefab => cardVisualUnitPrefab;
    public int Priority => priority;
    public OrderedDictionary<RarityType, SkillData> SkillsByRarity => skillsByRarity;
    public string UnitName => PlexaController.GetLocalizedString(unitKey);
}

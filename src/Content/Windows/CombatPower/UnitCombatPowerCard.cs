namespace Content;

/// <summary>What one soldier of the squad is worth.</summary>
public sealed class UnitCombatPowerCard : Component
{
    public required Image mainBackgroundImage, unitImage;
    public required UiCombatPowerText uiCombatPowerText;
    public required UiCardLevelText uiCardLevelText;

    public string SavedCardKey { get; private set; } = "";
    public PlayerUnitType CharacterType { get; private set; }
    public int CardLevel { get; private set; }
    public RarityType Rarity { get; private set; }
    public int Priority { get; private set; }

    public void Initialize(CardSavedInfo card)
    {
        SavedCardKey = card.key;
        CharacterType = card.characterType;
        CardLevel = card.cardLevel;
        Rarity = card.cardRarity;
        var unit = CommonObjectsData.GetUnitCardData(CharacterType);
        Priority = unit?.Priority ?? 0;
        unitImage.Picture = unit?.UnitSprite;
        var background = CommonObjectsData.Instance.cardsRarityData.GetValueOrDefault(Rarity)?.CardUnitBackgroundSprite;
        mainBackgroundImage.Picture = background;
        mainBackgroundImage.IsOn = background is not null;
        uiCombatPowerText.SetCombatPower(UnitCardsInfoManager.GetCombatPower(CharacterType, CardLevel, Rarity));
        uiCardLevelText.SetLevel(CardLevel);
        if (UnitCardsInfoManager.IsReachedMaxLevel(CharacterType, CardLevel))
            uiCardLevelText.SetMaxLevel();
    }
}

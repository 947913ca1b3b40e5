namespace Game;

/// <summary>One soldier card that the player owns.</summary>
public sealed class CardSavedInfo : ISprayable
{
    public PlayerUnitType characterType;

    /// <summary>From 1.</summary>
    public int cardLevel;

    /// <summary>As in "Sniper|03/07/2025 14:05:09|6"; no two cards share one.</summary>
    public string key = "";

    /// <summary>Stands on the squad field.</summary>
    public bool isEquipped;

    /// <summary>-1 for a card that stands nowhere.</summary>
    public int fieldPlaceIndex = -1;
    public RarityType cardRarity = RarityType.Common;

    public PlayerUnitType CharacterType => characterType;
    public RarityType Rarity => cardRarity;
    public int CardLevel => cardLevel;
    public string SavedCardKey => key;
    public CommonUnitCardData? CommonUnitCardData => CommonObjectsData.GetUnitCardData(characterType);

    public CardSavedInfo GetCopy() => (CardSavedInfo)MemberwiseClone();
}

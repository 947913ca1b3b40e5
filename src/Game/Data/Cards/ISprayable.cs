namespace Game;

/// <summary>A soldier card that can be given up for what it holds.</summary>
public interface ISprayable
{
    PlayerUnitType CharacterType { get; }
    RarityType Rarity { get; }
    int CardLevel { get; }
    string SavedCardKey { get; }
    CommonUnitCardData? CommonUnitCardData { get; }
}

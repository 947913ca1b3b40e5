namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum RarityType
{
    None = 0,
    Common = 1,
    Rare = 2,
    SuperRare = 3,
    Epic = 4,
    Mythic = 5,
    Legendary = 6,
    Chromatic = 7,
}

namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum PackageRewardType
{
    None = 0,
    Character = 1,
    CharacterUpgrade = 2,
    Currency = 3,
    TowerUpgrade = 4,
    TowerSkill = 5,
}

namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum CharacterParameterType
{
    None = 0,
    Damage = 1,
    Health = 2,
    CriticalChance = 3,
    FireRate = 4,
    CriticalDamage = 5,
}

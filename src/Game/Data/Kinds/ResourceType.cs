namespace Game;

/// <summary>The kind of card that an analytics event tells of.</summary>
public enum ResourceType
{
    None = 0,
    UnitCard = 1,
    UpgradesCard = 2,
    TowerCard = 3,
    AbilityCard = 4,
}

namespace Game;

/// <summary>What can be seen to be the matter with a unit.</summary>
public enum UnitEffectType
{
    None = 0,
    Fire = 1,
    Poison = 2,
    MoveSlowed = 3,
    OneShot = 4,
    Frozen = 5,
    FireRateUp = 6,
    DamageUp = 7,
}

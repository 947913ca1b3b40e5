namespace Game;

public sealed class DefendUnitUiInfo
{
    public TowerUnitType upgradedUnitType;

    /// <summary>Its share of all damage that towers did, from 0 to 1.</summary>
    public float damageFactor;
}

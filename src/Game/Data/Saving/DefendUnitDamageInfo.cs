namespace Game;

/// <summary>Damage that towers of a kind have done in the running level.</summary>
public sealed class DefendUnitDamageInfo
{
    public TowerUnitType type;
    public float damage;
}

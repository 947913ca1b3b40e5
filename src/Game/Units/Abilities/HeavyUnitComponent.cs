namespace Game;

/// <summary>Explosions push the unit less.</summary>
public sealed class HeavyUnitComponent : UnitComponent
{
    public float explodeForceMultiplier;

    public float ExplodeForceMultiplier => explodeForceMultiplier;
}

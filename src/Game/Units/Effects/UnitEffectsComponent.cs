namespace Game;

/// <summary>Where each status effect shows on a unit.</summary>
public sealed class UnitEffectsComponent : UnitComponent
{
    public Dictionary<UnitEffectType, Node> placeForEffects = [];

    public Node? GetEffectPlace(UnitEffectType unitEffectType) => placeForEffects.GetValueOrDefault(unitEffectType);
}

namespace Game;

/// <summary>The status effects of one unit: each kind shows once, as long as anybody wants it.</summary>
public sealed class UnitEffectsController(BaseUnit baseUnit)
{
    private readonly BaseUnit unit = baseUnit;

    /// <param name="isMultipleHolders">it stays until the last holder lets go</param>
    /// <param name="id">the holder</param>
    public void TryCreateEffect(UnitEffectType type, EffectGenerationInfo effectGenerateInfo, bool isMultipleHolders, object? id, bool shouldDestroyOnKill) { }

    public void RemoveEffect(UnitEffectType type, bool isMultipleHolders, object? id) { }

    public void StopEffectsOnKill() { }

    public void ClearEffectsOnRespawn() { }

    public override string ToString() => $"Effects of {unit}";
}

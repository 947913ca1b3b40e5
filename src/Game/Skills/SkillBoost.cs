namespace Game;

/// <summary>Makes somebody stronger for a while, and shows it by a light about him and a sign.</summary>
internal sealed class SkillBoost(
    BaseCharacter character, UnitEffectType type, EffectGenerationInfo unitGenerateInfo, EffectGenerationInfo skillIconGenerateInfo,
    Action<BaseCharacter, float> change)
{
    private EffectHandler? unitEffectHandler;
    private float added;

    public bool IsOn { get; private set; }

    private Node Place => character.GetUnitComponent<UnitEffectsComponent>()?.GetEffectPlace(type) ?? character.Node;

    public void Begin(float added)
    {
        (IsOn, this.added) = (true, added);
        change(character, added);
        if (unitEffectHandler.Exists())
            unitEffectHandler.PlayLoopingEffect(true);
        else
            unitEffectHandler = unitGenerateInfo.CreateAndPlayLoopingEffect(true, character.Position, parentOverride: Place);
        character.UnitEffectsController.TryCreateEffect(type, skillIconGenerateInfo, false, null, true);
    }

    /// <summary>Takes back exactly what was added.</summary>
    public void End()
    {
        IsOn = false;
        change(character, -added);
        unitEffectHandler?.StopEffect();
        character.UnitEffectsController.RemoveEffect(type, false, null);
    }

    /// <summary>For good.</summary>
    public void Release()
    {
        if (IsOn)
            End();
        if (unitEffectHandler.Exists())
            unitEffectHandler.Destroy();
    }
}

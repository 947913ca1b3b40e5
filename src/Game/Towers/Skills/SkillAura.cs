namespace Game;

/// <summary>What is seen of somebody who is stronger for a while: a light about him and a sign.</summary>
internal sealed class SkillAura(BaseCharacter character, UnitEffectType type, EffectGenerationInfo unitGenerateInfo, EffectGenerationInfo skillIconGenerateInfo)
{
    private EffectHandler? unitEffectHandler;

    private Node Place => character.GetUnitComponent<UnitEffectsComponent>()?.GetEffectPlace(type) ?? character.Node;

    public void Show()
    {
        if (unitEffectHandler.Exists())
            unitEffectHandler.PlayLoopingEffect(true);
        else
            unitEffectHandler = unitGenerateInfo.CreateAndPlayLoopingEffect(true, character.Position, parentOverride: Place);
        character.UnitEffectsController.TryCreateEffect(type, skillIconGenerateInfo, false, null, true);
    }

    public void Hide()
    {
        unitEffectHandler?.StopEffect();
        character.UnitEffectsController.RemoveEffect(type, false, null);
    }

    /// <summary>Nobody will show it again.</summary>
    public void Release()
    {
        if (unitEffectHandler.Exists())
            unitEffectHandler.Destroy();
    }
}

namespace Game;

/// <summary>Makes somebody stronger for a while, and shows it by a light about him and a sign.</summary>
internal sealed class SkillBoost(
    BaseCharacter character, UnitEffectType type, EffectGenerationInfo unitGenerateInfo, EffectGenerationInfo skillIconGenerateInfo)
{
    private EffectHandler? unitEffectHandler;

    public bool IsOn { get; private set; }

    private Node Place => character.GetUnitComponent<UnitEffectsComponent>()?.GetEffectPlace(type) ?? character.Node;

    public void Begin(float fireRate = 1, float damage = 1)
    {
        IsOn = true;
        character.Changes.Give(this, fireRate: fireRate, damage: damage);
        if (unitEffectHandler.Exists())
            unitEffectHandler.PlayLoopingEffect(true);
        else
            unitEffectHandler = unitGenerateInfo.CreateAndPlayLoopingEffect(true, character.Position, parentOverride: Place);
        character.UnitEffectsController.TryCreateEffect(type, skillIconGenerateInfo, false, null, true);
    }

    public void End()
    {
        IsOn = false;
        character.Changes.TakeBack(this);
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

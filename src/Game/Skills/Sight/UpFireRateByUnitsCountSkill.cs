namespace Game;

/// <summary>Its character fires faster as long as he sees enough enemies.</summary>
public sealed class UpFireRateByUnitsCountSkill(BaseCharacter character, UpFireRateByUnitsCountSkillSettings settings) : Skill(character)
{
    private readonly SkillBoost boost = new(character, UnitEffectType.FireRateUp, settings.unitGenerateInfo, settings.skillIconGenerateInfo);

    public override void UpdateSkill(float deltaTime)
    {
        var isCrowded = attachedCharacter.VisibleEnemies.Count >= settings.enemiesCountToFireRateUp;
        if (isCrowded && !boost.IsOn)
            boost.Begin(fireRate: 1 + settings.addedFireRatePercent);
        else if (!isCrowded && boost.IsOn)
            boost.End();
    }

    public override void Release() => boost.Release();
}

namespace Game;

public sealed class DamageUpAfterUnitDeadSkillSettings(string name) : BaseSkillSettings(name)
{
    /// <summary>Seconds.</summary>
    public float duration;

    /// <summary>Share of the damage that is added.</summary>
    public float addedDamagePercent;

    /// <summary>Seconds between two boosts, if that counts.</summary>
    public bool hasCooldown;
    public float cooldown;
    public EffectGenerationInfo unitGenerateInfo = new(), skillIconGenerateInfo = new();

    public override Skill CreateSkill(BaseCharacter character) => new DamageUpAfterUnitDeadSkill(character, this);
    public override string GetDescriptionTextByPatten(string pattern) => Fill(pattern, addedDamagePercent * 100);
}

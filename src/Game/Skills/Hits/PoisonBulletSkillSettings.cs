namespace Game;

public sealed class PoisonBulletSkillSettings(string name) : BaseSkillSettings(name)
{
    /// <summary>Share of the hit that comes again each time.</summary>
    public float poisonDamagePercent;

    /// <summary>Seconds.</summary>
    public float delayBetweenPoison;
    public int poisonsCount;
    public EffectGenerationInfo poisonEffectGenerationInfo = new();

    public override Skill CreateSkill(BaseCharacter character) => new PoisonBulletSkill(character, this);
    public override string GetDescriptionTextByPatten(string pattern) => Fill(pattern, poisonDamagePercent * 100, delayBetweenPoison * poisonsCount);
}

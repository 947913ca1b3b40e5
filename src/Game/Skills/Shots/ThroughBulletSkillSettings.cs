namespace Game;

public sealed class ThroughBulletSkillSettings(string name) : BaseSkillSettings(name)
{
    /// <summary>0 to 1, for each bullet.</summary>
    public float chance;

    /// <summary>Of a bullet that flies through.</summary>
    public ITemplate<EffectHandler>? hitEffect;

    public override Skill CreateSkill(BaseCharacter character) => new ThroughBulletSkill(character, this);
    public override string GetDescriptionTextByPatten(string pattern) => pattern;
}

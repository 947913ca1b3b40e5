namespace Game;

public sealed class OneShotBulletSkillSettings(string name) : BaseSkillSettings(name)
{
    /// <summary>0 to 1, for each hit.</summary>
    public float oneShotChance;

    /// <summary>Whoever is too great to fall at once takes so many times the damage.</summary>
    public float bossDamageMultiplayer = 8;
    public EffectGenerationInfo effectGenerateInfo = new();

    public override Skill CreateSkill(BaseCharacter character) => new OneShotBulletSkill(character, this);
    public override string GetDescriptionTextByPatten(string pattern) => Fill(pattern, MathF.Ceiling(oneShotChance * 100));
}

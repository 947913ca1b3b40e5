namespace Game;

public sealed class ManyShotsSkillSettings(string name) : BaseSkillSettings(name)
{
    /// <summary>0 to 1, for each shot.</summary>
    public float chance;
    public int additionalShotsCount;

    /// <summary>Seconds before each of them.</summary>
    public float delayBetweenShots;
    public EffectGenerationInfo effectGenerateInfo = new();

    public override Skill CreateSkill(BaseCharacter character) => new ManyShotsSkill(character, this);
    public override string GetDescriptionTextByPatten(string pattern) => Fill(pattern, chance * 100);
}

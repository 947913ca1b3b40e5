namespace Game;

public sealed class ManyShotsInUnitsSkillSettings(string name) : BaseSkillSettings(name)
{
    /// <summary>0 to 1, for each shot.</summary>
    public float chance;
    public EffectGenerationInfo effectGenerateInfo = new();

    public override Skill CreateSkill(BaseCharacter character) => new ManyShotsInUnitsSkill(character, this);
    public override string GetDescriptionTextByPatten(string pattern) => Fill(pattern, chance * 100);
}

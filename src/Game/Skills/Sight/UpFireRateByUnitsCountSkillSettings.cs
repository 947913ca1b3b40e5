namespace Game;

public sealed class UpFireRateByUnitsCountSkillSettings(string name) : BaseSkillSettings(name)
{
    public int enemiesCountToFireRateUp;

    /// <summary>Share of the fire rate that is added.</summary>
    public float addedFireRatePercent;
    public EffectGenerationInfo unitGenerateInfo = new(), skillIconGenerateInfo = new();

    public override Skill CreateSkill(BaseCharacter character) => new UpFireRateByUnitsCountSkill(character, this);
    public override string GetDescriptionTextByPatten(string pattern) => Fill(pattern, addedFireRatePercent * 100, enemiesCountToFireRateUp);
}

namespace Game;

public sealed class SlowingBulletSkillSettings(string name) : BaseSkillSettings(name)
{
    /// <summary>Share of its speed that a unit keeps, for each stack.</summary>
    public float moveSpeedMultiplayer;

    /// <summary>Seconds after the last hit.</summary>
    public float duration;

    /// <summary>Further hits slow it further, up to so many times.</summary>
    public bool canStack;
    public int maxStacksAmount;
    public EffectGenerationInfo effectGenerateInfo = new();

    public override Skill CreateSkill(BaseCharacter character) => new SlowingBulletSkill(character, this);
    public override string GetDescriptionTextByPatten(string pattern) => pattern;
}

namespace Game;

public sealed class DamagedZoneSkillSettings(string name) : BaseSkillSettings(name)
{
    /// <summary>To each enemy in sight, once in so many seconds.</summary>
    public float damageAmount, damageInterval;
    public ITemplate<DamagedZoneEffect> damagedZoneEffect = null!;

    /// <summary>Off, it is seen only while enemies are.</summary>
    public bool isEffectPlayingAlways;

    public override Skill CreateSkill(BaseCharacter character) => new DamagedZoneSkill(character, this);
    public override string GetDescriptionTextByPatten(string pattern) => pattern;
}

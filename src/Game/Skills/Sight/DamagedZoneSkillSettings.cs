namespace Game;

public sealed class DamagedZoneSkillSettings(string name) : BaseSkillSettings(name)
{
    /// <summary>To each enemy in sight, once in so many seconds.</summary>
    public float damageAmount, damageInterval;
    public required ITemplate<DamagedZoneEffect> damagedZoneEffect;

    /// <summary>Off, it is seen only while enemies are.</summary>
    public bool isEffectPlayingAlways;

    public override Skill CreateSkill(BaseCharacter character) => new DamagedZoneSkill(character, this);
    public override string GetDescriptionTextByPatten(string pattern) => pattern;
}

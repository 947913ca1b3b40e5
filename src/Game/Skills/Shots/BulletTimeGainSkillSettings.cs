namespace Game;

public sealed class BulletTimeGainSkillSettings(string name) : BaseSkillSettings(name)
{
    /// <summary>Share of the damage that is added, over <see cref="bulletGainDuration"/>.</summary>
    public Curve bulletGainCurve = Curve.Line();

    /// <summary>Seconds of flight.</summary>
    public float bulletGainDuration = 1;

    /// <summary>Rides on the bullet.</summary>
    public EffectGenerationInfo bulletEffectGenerationInfo = new();

    public Curve BulletGainCurve => bulletGainCurve;
    public float BulletGainDuration => bulletGainDuration;
    public EffectGenerationInfo BulletEffectGenerationInfo => bulletEffectGenerationInfo;

    public override Skill CreateSkill(BaseCharacter character) => new BulletTimeGainSkill(character, this);
    public override string GetDescriptionTextByPatten(string pattern) => pattern;
}

namespace Game;

public sealed class ExplodeBulletSkillSettings(string name) : BaseSkillSettings(name)
{
    /// <summary>Metres.</summary>
    public float explodeRadius;

    /// <summary>Share of the hit that the blast does to each.</summary>
    public float explodeDamageFactor;
    public uint explodeLayerMask = LayerMask.Foes;

    /// <summary>One blast for so many hits.</summary>
    public int eachBulletCounts;
    public EffectGenerationInfo hitEffectGenerationInfo = new();

    public override Skill CreateSkill(BaseCharacter character) => new ExplodeBulletSkill(character, this);
    public override string GetDescriptionTextByPatten(string pattern) => Fill(pattern, eachBulletCounts);
}

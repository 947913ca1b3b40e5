namespace Game;

public sealed class FreezingBulletSkillSettings(string name) : BaseSkillSettings(name)
{
    /// <summary>Metres.</summary>
    public float freezeRadius;

    /// <summary>Seconds.</summary>
    public float duration;
    public uint freezeLayerMask = LayerMask.Foes;
    public EffectGenerationInfo freezeAreaEffectGenerationInfo = new(), freezeUnitEffectGenerationInfo = new();

    public override Skill CreateSkill(BaseCharacter character) => new FreezingBulletSkill(character, this);
    public override string GetDescriptionTextByPatten(string pattern) => Fill(pattern, duration);
}

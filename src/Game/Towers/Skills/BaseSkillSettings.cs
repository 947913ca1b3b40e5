namespace Game;

/// <summary>A skill with its numbers, shared by all who have it.</summary>
public abstract class BaseSkillSettings(string name) : IAsset
{
    public SkillType commonDataAbilityType;

    /// <summary>Counts without a type.</summary>
    public CommonAbilityData? overridenCommonData;

    public string Name { get; } = name;

    public abstract Skill CreateSkill(BaseCharacter character);

    public abstract string GetDescriptionTextByPatten(string pattern);
}

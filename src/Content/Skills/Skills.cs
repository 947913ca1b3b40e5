namespace Content;

/// <summary>All that soldiers and towers can learn. Saves know a skill by its name: never rename one.</summary>
public static class Skills
{
    public static readonly BaseSkillSettings[] All = [];

    public static BaseSkillSettings[] Of(SkillType type) => Array.FindAll(All, skill => skill.commonDataAbilityType == type);
}

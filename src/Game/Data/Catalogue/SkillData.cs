namespace Game;

public sealed class SkillData
{
    public BaseSkillSettings[] skillSettings = [];

    public BaseSkillSettings[] SkillSettings => skillSettings;
}

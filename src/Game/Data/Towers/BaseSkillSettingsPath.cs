namespace Game;

/// <summary>Names a skill by the path of its settings.</summary>
public sealed class BaseSkillSettingsPath
{
    public string? skillPath;

    public BaseSkillSettingsPath() { }

    public BaseSkillSettingsPath(string skillPath) => this.skillPath = skillPath;
}

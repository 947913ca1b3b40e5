namespace Game;

public abstract class BaseSkillSettings(string name) : IAsset
{
    public string Name { get; } = name;
}

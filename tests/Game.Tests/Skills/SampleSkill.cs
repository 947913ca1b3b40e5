namespace Game.Tests;

/// <summary>A skill that does nothing, and counts how often it was given to somebody.</summary>
public sealed class SampleSkill(string name) : BaseSkillSettings(name)
{
    public int Given { get; private set; }

    public override Skill CreateSkill(BaseCharacter character)
    {
        Given++;
        return new Idle(character);
    }

    public override string GetDescriptionTextByPatten(string pattern) => pattern;

    private sealed class Idle(BaseCharacter character) : Skill(character);
}

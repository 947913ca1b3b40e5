namespace Game;

/// <summary>The skills that a character has. They end with each of its lives, and begin anew with the next.</summary>
public class CharacterSkillsComponent : UnitComponent, IFrameStep
{
    /// <summary>For trying skills out.</summary>
    public List<BaseSkillSettings> testSettings = [];

    private readonly List<Skill> appliedSkills = [];

    /// <summary>What the skills were made from.</summary>
    private readonly List<BaseSkillSettings> appliedSkillSettings = [];
    private BaseCharacter? connectedCharacter;

    public override void Initialize(BaseUnit unit)
    {
        base.Initialize(unit);
        connectedCharacter = unit as BaseCharacter;
        unit.OnKill += Release;
    }

    /// <summary>The same twice makes two skills.</summary>
    public virtual void ApplySkill(BaseSkillSettings baseSkillSettings)
    {
        if (connectedCharacter is null)
            return;
        appliedSkillSettings.Add(baseSkillSettings);
        appliedSkills.Add(baseSkillSettings.CreateSkill(connectedCharacter));
    }

    public void ApplySkills(List<BaseSkillSettings> skills)
    {
        foreach (var settings in skills)
            ApplySkill(settings);
    }

    /// <summary>In place of all that it had, in former lives, too.</summary>
    public void ReplaceSkills(List<BaseSkillSettings> skills)
    {
        Release();
        appliedSkillSettings.Clear();
        ApplySkills(skills);
    }

    public void FrameStep()
    {
        if (connectedCharacter is not { IsAlive: true })
            return;
        for (var i = 0; i < appliedSkills.Count; i++)
            appliedSkills[i].UpdateSkill(Clock.FrameSeconds);
    }

    /// <summary>Also for one who was brought back alive. Death has forgotten who listened.</summary>
    public override void Respawn()
    {
        Release();
        attachedUnit.OnKill -= Release;
        attachedUnit.OnKill += Release;
        if (connectedCharacter is null)
            return;
        foreach (var settings in appliedSkillSettings)
            appliedSkills.Add(settings.CreateSkill(connectedCharacter));
    }

    protected override void Start() => ApplySkills(testSettings);

    protected override void Destroyed() => Release();

    private void Release()
    {
        foreach (var skill in appliedSkills)
            skill.Release();
        appliedSkills.Clear();
    }
}

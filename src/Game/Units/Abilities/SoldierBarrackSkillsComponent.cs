namespace Game;

/// <summary>Hands the skills of a barrack on to the soldiers that come out of it from then on.</summary>
public sealed class SoldierBarrackSkillsComponent : CharacterSkillsComponent
{
    private SoldierBarrackUnit? soldierBarrackUnit;

    public override void Initialize(BaseUnit unit)
    {
        base.Initialize(unit);
        soldierBarrackUnit = unit as SoldierBarrackUnit;
    }

    public override void ApplySkill(BaseSkillSettings baseSkillSettings)
    {
        base.ApplySkill(baseSkillSettings);
        soldierBarrackUnit?.AddSkill(baseSkillSettings);
    }
}

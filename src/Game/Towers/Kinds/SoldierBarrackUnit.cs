namespace Game;

/// <summary>Fights through the soldiers that come out of it.</summary>
public class SoldierBarrackUnit : BaseUnit
{
    /// <summary>For soldiers who come out from now on.</summary>
    public void AddSkill(BaseSkillSettings skill) { }
}

namespace Content.MetaTutorial;

/// <summary>Waits for the next skill that the player gets.</summary>
public sealed class PackageTowerAbilityWaitState : BaseState
{
    private bool isReadyToPlay;

    public override bool IsFree => true;
    public override bool IsGoalReached => isReadyToPlay;

    public override void EnterState() => TowerSkillsStorage.OnAbilityAdded += TowerSkillsStorage_OnAbilityAdded;

    public override void ExitState() => TowerSkillsStorage.OnAbilityAdded -= TowerSkillsStorage_OnAbilityAdded;

    private void TowerSkillsStorage_OnAbilityAdded() => isReadyToPlay = true;
}

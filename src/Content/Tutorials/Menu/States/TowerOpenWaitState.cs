namespace Content.MetaTutorial;

/// <summary>Waits until towers can be made better.</summary>
public sealed class TowerOpenWaitState : BaseState
{
    public override bool IsFree => true;
    public override bool IsGoalReached => TowersInfoManager.AreUpgradesOpen;
}

namespace Game;

/// <summary>The player pays for a tower. He never lacks the steel for it: as long as his purse does, he is led to what lies about.</summary>
public class BuildUnitState(UpgradedTowerController upgradedInGameUnit, BuildUnitStateInfo stateInfo) : BaseStateWithInfo<BuildUnitStateInfo>(stateInfo)
{
    protected readonly UpgradedTowerController upgradedInGameUnit = upgradedInGameUnit;

    private readonly SteelSupply supply = new(upgradedInGameUnit);

    /// <summary>Where the arrow leads: the place for the tower, or steel for it.</summary>
    private Node goal = upgradedInGameUnit.Node;

    public override Vector3? MainPurposePosition => goal.Exists() ? goal.Position : upgradedInGameUnit.Node.Position;

    protected override bool IsGoalReached => upgradedInGameUnit.IsSpawned;

    public override void Tick(float deltaTime)
    {
        supply.Tick(deltaTime);
        if (stateInfo.isActivateTower)
            upgradedInGameUnit.Serve();
        var next = supply.FindNearest()?.Node ?? upgradedInGameUnit.Node;
        if (next == goal)
            return;
        StopPointingAt(goal);
        goal = next;
        PointAt(goal);
    }

    protected override void Begin()
    {
        base.Begin();
        PointAt(goal);
        if (stateInfo.isActivateTower)
            Open();
        Listen();
    }

    protected override void End()
    {
        base.End();
        upgradedInGameUnit.OnSpawned -= UpgradedInGameUnit_OnSpawned;
    }

    protected virtual void Listen()
    {
        upgradedInGameUnit.OnSpawned += UpgradedInGameUnit_OnSpawned;
        if (!stateInfo.isActivateTower)
            return;
        var (node, show) = (upgradedInGameUnit.Node, stateInfo.showUnitAnimationInfo);
        var scale = node.LocalScale;
        node.LocalScale = Vector3.Zero;
        show.Setup(node.ScaleTo(scale, show.Duration), node);
    }

    protected void Open()
    {
        upgradedInGameUnit.Activate();
        upgradedInGameUnit.gateCurrencyPopup?.Node.IsOn = true;
        upgradedInGameUnit.IsLockUpgrade = false;
    }

    private void UpgradedInGameUnit_OnSpawned(UpgradedTowerController spot, BaseUnit tower) => StateCompleted();
}

namespace Game;

/// <summary>The player pays for a tower. He never lacks the steel for it.</summary>
public class BuildUnitState(UpgradedTowerController upgradedInGameUnit, BuildUnitStateInfo stateInfo) : BaseStateWithInfo<BuildUnitStateInfo>(stateInfo)
{
    protected readonly UpgradedTowerController upgradedInGameUnit = upgradedInGameUnit;

    private readonly SteelSupply supply = new(upgradedInGameUnit);

    public override Vector3? MainPurposePosition => upgradedInGameUnit.Node.Position;

    protected override bool IsGoalReached => upgradedInGameUnit.IsSpawned;

    public override void Tick(float deltaTime) => supply.Tick(deltaTime);

    protected override void Begin()
    {
        base.Begin();
        PointAt(upgradedInGameUnit.Node);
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

    /// <summary>A squad that stands there already is noticed, too.</summary>
    protected void Open()
    {
        upgradedInGameUnit.Activate();
        upgradedInGameUnit.gateCurrencyPopup?.Node.IsOn = true;
        upgradedInGameUnit.IsLockUpgrade = false;
        upgradedInGameUnit.transferResourcesZone?.Node.IsOn = false;
        upgradedInGameUnit.transferResourcesZone?.Node.IsOn = true;
    }

    private void UpgradedInGameUnit_OnSpawned(UpgradedTowerController spot, BaseUnit tower) => StateCompleted();
}

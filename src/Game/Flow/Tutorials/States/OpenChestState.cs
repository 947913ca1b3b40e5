namespace Game;

/// <summary>The player opens the chest that pays for his first tower.</summary>
public sealed class OpenChestState(BaseChest? resourcesBuilding, StateInfo stateInfo) : BaseStateWithInfo<StateInfo>(stateInfo)
{
    public override Vector3? MainPurposePosition => resourcesBuilding.Exists() ? resourcesBuilding.Node.Position : null;

    /// <summary>A saved level has no chest any more that was emptied.</summary>
    protected override bool IsGoalReached => !resourcesBuilding.Exists() || resourcesBuilding is not ResourcesBuilding { IsOpened: false, Node.IsActive: true };

    protected override void Begin()
    {
        base.Begin();
        PointAt(resourcesBuilding!.Node);
        resourcesBuilding.OnResourcesDropped += ResourcesBuilding_OnResourcesDropped;
    }

    protected override void End()
    {
        base.End();
        resourcesBuilding?.OnResourcesDropped -= ResourcesBuilding_OnResourcesDropped;
    }

    private void ResourcesBuilding_OnResourcesDropped(BaseChest chest) => StateCompleted();
}

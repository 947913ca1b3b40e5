namespace Game;

/// <summary>Packages opened, wherever they came from: ten at once count ten times.</summary>
public sealed class OpenShopPackageTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        FindPart<ShopMenuController>()?.OnPackageOpened += ShopMenuController_OnPackageOpened;
    }

    public override void Dispose() => FindPart<ShopMenuController>()?.OnPackageOpened -= ShopMenuController_OnPackageOpened;

    private void ShopMenuController_OnPackageOpened(PackageType type, int count)
    {
        if (TaskInfo.taskApproximation == TaskApproximation.Any || type == TaskInfo.packageType)
            Add(count);
    }
}

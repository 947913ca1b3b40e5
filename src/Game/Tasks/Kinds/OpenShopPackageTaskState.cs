namespace Game;

/// <summary>Packages opened, wherever they came from: ten at once count ten times.</summary>
public sealed class OpenShopPackageTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        GamePackageManager.OnPackageOpened += GamePackageManager_OnPackageOpened;
    }

    public override void Dispose() => GamePackageManager.OnPackageOpened -= GamePackageManager_OnPackageOpened;

    private void GamePackageManager_OnPackageOpened(PackageType type, int count)
    {
        if (TaskInfo.taskApproximation == TaskApproximation.Any || type == TaskInfo.packageType)
            Add(count);
    }
}

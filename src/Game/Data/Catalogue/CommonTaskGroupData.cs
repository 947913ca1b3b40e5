namespace Game;

/// <summary>Daily or weekly tasks. The last reward of a group looks grander.</summary>
public sealed class CommonTaskGroupData
{
    public string taskGroupPatternKey = "";
    public string taskGroupHeaderPatternKey = "";
    public ITemplate<OpenPackageView>? packageViewPrefab;
    public ITemplate<OpenPackageView>? lastPackageViewPrefab;
    public IPicture? packageIcon;
    public IPicture? lastPackageIcon;
    public IPicture? openedPackageIcon;

    public string TaskGroupName => PlexaController.GetLocalizedString(taskGroupPatternKey);
    public string TaskGroupHeaderName => PlexaController.GetLocalizedString(taskGroupHeaderPatternKey);
    public IPicture? OpenedPackageIcon => openedPackageIcon;

    public ITemplate<OpenPackageView>? GetPackageView(bool isLastReward) => isLastReward ? lastPackageViewPrefab : packageViewPrefab;
    public IPicture? GetPackageIcon(bool isLastReward) => isLastReward ? lastPackageIcon : packageIcon;
}

namespace Game;

/// <summary>Marks packages on the buttons that open them, and the shop's own button while there is any. Only what the shop shows is marked.</summary>
public abstract class ShopPackageNotificationState<TInfo> : NotificationState<TInfo> where TInfo : ShopPackageNotificationInfo
{
    private readonly ShopMenuController? shopMenuController;

    /// <summary>With the buttons on which they lie.</summary>
    private readonly Dictionary<PackageObject, (Node Button, AlertElement Alert)> alerts = [];

    protected ShopPackageNotificationState(TInfo info, SharedNotificationInfo sharedInfo) : base(info, sharedInfo)
    {
        shopMenuController = sharedInfo.mainMenuManager.GetMenuPartController<ShopMenuController>();
        shopMenuController?.OnPackageOpened += ShopMenuController_OnPackageOpened;
        CurrencyManager.OnCurrencyPrefsValueChanged += CurrencyManager_OnCurrencyPrefsValueChanged;
        MenuNotificationsController.Instance.OnSecondPassed += UpdateAlerts;
    }

    public override bool IsAnyAvailable() => Packages.Exists(IsWatched);

    protected abstract bool IsAvailable(PackageObject package);

    protected override void ReleaseUnmanagedResources()
    {
        base.ReleaseUnmanagedResources();
        shopMenuController?.OnPackageOpened -= ShopMenuController_OnPackageOpened;
        CurrencyManager.OnCurrencyPrefsValueChanged -= CurrencyManager_OnCurrencyPrefsValueChanged;
        if (MenuNotificationsController.IsInstanceExist)
            MenuNotificationsController.Instance.OnSecondPassed -= UpdateAlerts;
    }

    protected override void MainMenuManager_OnMenuPartChanged(MenuPartType partType) => UpdateAlerts();

    private List<PackageObject> Packages => shopMenuController?.ShopPackageObjects ?? [];

    private bool IsWatched(PackageObject package) => info.packageTypes.Contains(package.packageType) && ShopMenuWindow.IsShown(package) && IsAvailable(package);

    private void ShopMenuController_OnPackageOpened(PackageType packageType, int count) => UpdateAlerts();

    private void CurrencyManager_OnCurrencyPrefsValueChanged(CurrencyType currencyType, int currencyValue) => UpdateAlerts();

    /// <summary>A button may have made room for another one since.</summary>
    private void UpdateAlerts()
    {
        foreach (var package in Packages)
        {
            var button = shopMenuController?.GetPackageBuyButtonTransform(package.packageType)?.Node;
            var wanted = button.Exists() && IsWatched(package) ? button : null;
            if (alerts.TryGetValue(package, out var present) && present.Alert.Exists() && present.Button == wanted)
                continue;
            if (alerts.Remove(package))
                ReleaseAlert(present.Button, present.Alert);
            if (wanted is not null)
                alerts[package] = (wanted, CreateAlert(wanted));
        }
        UpdateMenuButtonAlert();
    }
}

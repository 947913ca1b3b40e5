namespace Game;

public static partial class AbTestController
{
    private static Dictionary<PackageType, PackageObjectInfo>? separatedShopPackagesInfos;
    private static TasksRemoteInfo? tasksRemoteInfo;

    public static Dictionary<PackageType, PackageObjectInfo> SeparatedShopPackagesInfos =>
        separatedShopPackagesInfos ??= Read<Dictionary<PackageType, PackageObjectInfo>>(Config.separated_shop_packages_infos);
    public static bool IsSeparatedShopPacks => Config.is_separated_shop_packs == 1;
    public static Dictionary<PackageType, PackageObjectInfo> ShopPackagesInfos => Read<Dictionary<PackageType, PackageObjectInfo>>(Config.shop_packages_infos);

    /// <summary>What the shop has now.</summary>
    public static Dictionary<PackageType, PackageObjectInfo> ActivePackages => IsSeparatedShopPacks ? SeparatedShopPackagesInfos : ShopPackagesInfos;
    public static PackageBoostSettings PackageBoostSettings => Read<PackageBoostSettings>(Config.package_boost_settings);
    public static bool IsBuyX10PackageAvailable => Config.is_buy_x10_package_available == 1;
    public static List<int> AvailableBuyNPackages => Read<List<int>>(Config.available_buy_n_packages);
    public static RemoteWaveRewardSettings RemoteWaveRewardSettings => Read<RemoteWaveRewardSettings>(Config.remote_wave_reward_settings);
    public static RemoteIdleRewardInfo RemoteIdleRewardInfo => Read<RemoteIdleRewardInfo>(Config.remote_idle_reward_info);
    public static DailyRewardPanelInfo DailyRewardTicketInfo => Read<DailyRewardPanelInfo>(Config.give_free_reward_ticket_info);
    public static TasksRemoteInfo TasksRemoteInfo => tasksRemoteInfo ??= Read<TasksRemoteInfo>(Config.tasks_remote_info);
}

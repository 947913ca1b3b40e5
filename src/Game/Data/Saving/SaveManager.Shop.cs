namespace Game;

public static partial class SaveManager
{
    public static DateTime SpecialPackDateTimerStart
    {
        get => CustomPrefs.GetPastDateTime("SpecialPackDateTimerStart");
        set => CustomPrefs.SetDateTime("SpecialPackDateTimerStart", value);
    }

    public static bool WasBoostClaimed
    {
        get => CustomPrefs.GetBool("WasPackageBoostClaimed");
        set => CustomPrefs.SetBool("WasPackageBoostClaimed", value);
    }

    /// <summary>The offer that each slot of the daily rewards shows.</summary>
    public static List<int> RewardOfferIndexes
    {
        get => CustomPrefs.GetObjectValue("LastOffers", new List<int>());
        set => CustomPrefs.SetObjectValue("LastOffers", value);
    }

    /// <summary>The first question starts the first day.</summary>
    public static IdleRewardStoreData IdleRewards
    {
        get
        {
            var now = QanDateTime.Now.ToBinary();
            var first = new IdleRewardStoreData { lastUpdateRewardTime = now, lastClaimRewardTime = now };
            if (!CustomPrefs.HasKey("IdleRewards"))
                IdleRewards = first;
            return CustomPrefs.GetObjectValue("IdleRewards", first);
        }
        set => CustomPrefs.SetObjectValue("IdleRewards", value);
    }

    public static QuickRewardSaveInfo FutureIdleReward
    {
        get => CustomPrefs.GetObjectValue<QuickRewardSaveInfo>("FutureIdleReward", null!)
            ?? new QuickRewardSaveInfo { takeRewardLeft = AbTestController.RemoteIdleRewardInfo.quickRewardTakesAmount };
        set => CustomPrefs.SetObjectValue("FutureIdleReward", value);
    }

    public static CurrentLevelWaveRewardData CurrentLevelWaveRewardData
    {
        get => CustomPrefs.GetObjectValue("CurrentLevelWaveReward", new CurrentLevelWaveRewardData());
        set => CustomPrefs.SetObjectValue("CurrentLevelWaveReward", value);
    }

    public static SaveLevelsRewardInfo SaveLevelsRewardInfo
    {
        get => CustomPrefs.GetObjectValue("LevesRewardSaveInfo", new SaveLevelsRewardInfo());
        set => CustomPrefs.SetObjectValue("LevesRewardSaveInfo", value);
    }

    /// <summary>Stored under the bare name of the package.</summary>
    public static PackageSavedInfo GetPackageSavedInfo(PackageType type, PackageSavedInfo? defaultValue = null) =>
        CustomPrefs.GetObjectValue(type.ToString(), defaultValue ?? new PackageSavedInfo());

    public static void SetPackageSavedInfo(PackageType type, PackageSavedInfo info) => CustomPrefs.SetObjectValue(type.ToString(), info);

    /// <summary>The first question starts the wait for the next free opening.</summary>
    public static DateTime GetFreePackageLastOpenTime(PackageType type)
    {
        var key = $"FreePackageLastOpenTime{type}";
        if (!CustomPrefs.HasKey(key))
            CustomPrefs.SetDateTime(key, QanDateTime.Now);
        return CustomPrefs.GetPastDateTime(key, QanDateTime.Now);
    }

    public static void SetFreePackageLastOpenTime(DateTime time, PackageType type) => CustomPrefs.SetDateTime($"FreePackageLastOpenTime{type}", time);

    /// <summary>Openings for an advertisement that are left in this period.</summary>
    public static int GetLimitedAdsOpensCountForPackage(PackageType type) => CustomPrefs.GetInt($"LimitedAdsPackageOpensCount{type}");
    public static void SetLimitedAdsOpensCountForPackage(PackageType type, int count) => CustomPrefs.SetInt($"LimitedAdsPackageOpensCount{type}", count);

    /// <summary>When this period began.</summary>
    public static DateTime GetLimitedAdsDateTime(PackageType type) => CustomPrefs.GetPastDateTime($"LimitedAdsDateTime{type}");
    public static void SetLimitedAdsDateTime(PackageType type, DateTime time) => CustomPrefs.SetDateTime($"LimitedAdsDateTime{type}", time);
}

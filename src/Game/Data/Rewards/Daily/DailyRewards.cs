namespace Game;

/// <summary>The slots of the shop that give something once in a period. Each shows one of its offers, drawn when the period begins.</summary>
public static class DailyRewards
{
    public const string SAVE_TIME_KEY = "last_free_reward_time", SAVE_PREFIX = "last_free_reward_lock_";

    private static DailyRewardPanelInfo? info;

    static DailyRewards() => Caches.AtClear(static () => info = null);

    /// <summary>What each slot offers now. Another version may have had other slots or offers.</summary>
    public static List<DailyRewardInfo> Offers
    {
        get
        {
            var chosen = SaveManager.RewardOfferIndexes;
            if (chosen.Count != Slots.Count || chosen.Where(static (offer, slot) => offer < 0 || offer >= Slots[slot].dailyRewardInfos.Count).Any())
                chosen = DrawOffers();
            return [.. chosen.Select(static (offer, slot) => Slots[slot].dailyRewardInfos[offer])];
        }
    }

    /// <summary>There is something for nothing.</summary>
    public static bool IsAnyFree => Offers.Index().Any(static offer => offer.Item.IsFree && !IsTaken(offer.Index));

    /// <summary>A countdown that began on a clock that was ahead goes on from now.</summary>
    public static float SecondsLeft
    {
        get
        {
            var saved = CustomPrefs.GetObjectValue(SAVE_TIME_KEY, new TimeCountdownData());
            var now = QanDateTime.Now;
            if (saved.lastTime > now)
            {
                saved.lastTime = now;
                CustomPrefs.SetObjectValue(SAVE_TIME_KEY, saved);
            }
            return saved.lastTimeDelay - (float)(now - saved.lastTime).TotalSeconds;
        }
    }

    private static DailyRewardPanelInfo Info => info ??= AbTestController.DailyRewardTicketInfo;

    private static List<DailyRewardInfoList> Slots => Info.giveFreeRewardInfos;

    /// <summary>What was taken in a period that is over can be taken again.</summary>
    public static bool IsTaken(int slot) => SecondsLeft > 0 && CustomPrefs.GetBool(SAVE_PREFIX + slot);

    /// <summary>The slot is empty until the next period.</summary>
    public static void Take(int slot) => CustomPrefs.SetBool(SAVE_PREFIX + slot, true);

    /// <summary>New offers in all slots, unless the last period is still running.</summary>
    public static void TryBeginPeriod()
    {
        if (SecondsLeft > 0)
            return;
        for (var slot = 0; slot < Slots.Count; slot++)
            CustomPrefs.SetBool(SAVE_PREFIX + slot, false);
        DrawOffers();
        CustomPrefs.SetObjectValue(SAVE_TIME_KEY, new TimeCountdownData { lastTimeDelay = Info.timeToRefresh });
    }

    /// <summary>Each slot gives what none before it gives, if it can.</summary>
    private static List<int> DrawOffers()
    {
        var given = new HashSet<CurrencyType>();
        var chosen = new List<int>();
        foreach (var slot in Slots)
        {
            var offers = Enumerable.Range(0, slot.dailyRewardInfos.Count).ToList();
            var others = offers.FindAll(offer => !given.Contains(slot.dailyRewardInfos[offer].giveCurrencyType));
            chosen.Add(Dice.Game.Pick(others.Count > 0 ? others : offers));
            given.Add(slot.dailyRewardInfos[chosen[^1]].giveCurrencyType);
        }
        return SaveManager.RewardOfferIndexes = chosen;
    }
}

namespace Game;

public static partial class AbTestController
{
    public static bool IsShowRewardButtonWithDelay => Config.is_show_reward_button_with_delay == 1;
    public static float AdsButtonDelay => Config.show_reward_button_delay;
    public static int MoneyBySquadScreenAds => Config.money_by_squad_screen_ads;
    public static bool IsEndLevelRewardShown => Config.is_end_level_reward_shown == 1;
    public static float AddedMoneyPercentOnLevelEnd => Config.added_money_percent_on_end_screen;
    public static Dictionary<int, int>? AdsRankPointsByLevel => ReadOrNone<Dictionary<int, int>>(Config.ads_rank_points_by_level);
    public static ReviveForGoldSettings ReviveForGoldSettings => Read<ReviveForGoldSettings>(Config.revive_for_gold_settings);
    public static bool IsShowPreviewModeButton => Config.is_show_preview_button == 1;
}

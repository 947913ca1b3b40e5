namespace Game;

public static partial class SaveManager
{
    /// <summary>The part that the menu opens when it starts next.</summary>
    public static MenuPartType SelectedMenuPart
    {
        get => (MenuPartType)CustomPrefs.GetInt("SelectedMenuPart");
        set => CustomPrefs.SetInt("SelectedMenuPart", (int)value);
    }

    /// <summary>Places of the squad field that open up to this rank have been shown.</summary>
    public static int LastOpeningPlaceRank
    {
        get => CustomPrefs.GetInt("LastOpeningPlaceRank", 1);
        set => CustomPrefs.SetInt("LastOpeningPlaceRank", value);
    }

    /// <summary>Places of the squad field that were bought, and those that are kept from an earlier version.</summary>
    public static List<int> UnlockedByPricePlacesIndices
    {
        get => CustomPrefs.GetObjectValue("UnlockedByPricePlaceIndices", new List<int>());
        set => CustomPrefs.SetObjectValue("UnlockedByPricePlaceIndices", value);
    }

    public static DateTime SquadWindowMoneyButtonTimerStart
    {
        get => CustomPrefs.GetPastDateTime("SquadWindowMoneyButtonTimerStart");
        set => CustomPrefs.SetDateTime("SquadWindowMoneyButtonTimerStart", value);
    }

    public static UpgradePopUpCurrencyButtonData UpgradeCardsPopUpCurrencyData
    {
        get => CustomPrefs.GetObjectValue("upgrade_cards_pop_up_currency_last_time", new UpgradePopUpCurrencyButtonData());
        set => CustomPrefs.SetObjectValue("upgrade_cards_pop_up_currency_last_time", value);
    }

    public static UpgradePopUpCurrencyButtonData UpgradeCardsPopUpCardData
    {
        get => CustomPrefs.GetObjectValue("upgrade_cards_pop_up_cards_last_time", new UpgradePopUpCurrencyButtonData());
        set => CustomPrefs.SetObjectValue("upgrade_cards_pop_up_cards_last_time", value);
    }

    public static bool IsGameTutorialCompleted
    {
        get => CustomPrefs.GetBool("IsTutorialCompleted");
        set => CustomPrefs.SetBool("IsTutorialCompleted", value);
    }

    /// <summary>The step of the first level. Means nothing once that level begins anew.</summary>
    public static int GameTutorialStateIndex
    {
        get => CustomPrefs.GetInt("GameTutorialStateIndex");
        set => CustomPrefs.SetInt("GameTutorialStateIndex", value);
    }

    /// <summary>The step of the menu's tutorial; -1 when it is over.</summary>
    public static int MetaTutorialStateIndex
    {
        get => CustomPrefs.GetInt("MetaTutorialStateIndex");
        set => CustomPrefs.SetInt("MetaTutorialStateIndex", value);
    }

    /// <summary>The player has been shown where traps are for sale.</summary>
    public static bool WasTrapShown
    {
        get => CustomPrefs.GetBool("WasTrapShown");
        set => CustomPrefs.SetBool("WasTrapShown", value);
    }

    /// <summary>The player has been told that each star costs another visit.</summary>
    public static bool WasNextStarExplained
    {
        get => CustomPrefs.GetBool("WasNextStarExplained");
        set => CustomPrefs.SetBool("WasNextStarExplained", value);
    }

    /// <summary>The player has been told what a rush does.</summary>
    public static bool WasRushExplained
    {
        get => CustomPrefs.GetBool("WasRushExplained");
        set => CustomPrefs.SetBool("WasRushExplained", value);
    }

    /// <summary>The player has been told that a fallen squad comes back.</summary>
    public static bool WasReturnExplained
    {
        get => CustomPrefs.GetBool("WasReturnExplained");
        set => CustomPrefs.SetBool("WasReturnExplained", value);
    }

    /// <summary>The key of its text.</summary>
    public static string LastFieldReport
    {
        get => CustomPrefs.GetString("LastFieldReport");
        set => CustomPrefs.SetString("LastFieldReport", value);
    }

    public static bool WasRateUsShown
    {
        get => CustomPrefs.GetBool("WasRateUsShown");
        set => CustomPrefs.SetBool("WasRateUsShown", value);
    }

    public static TaskSavedInfos GetTaskSavedInfos(TaskGroupType group) => CustomPrefs.GetObjectValue($"SavedTasksInfo{group}", new TaskSavedInfos());
    public static void SetTaskSavedInfos(TaskGroupType group, TaskSavedInfos infos) => CustomPrefs.SetObjectValue($"SavedTasksInfo{group}", infos);
}

namespace Game;

/// <summary>Turns what happens in the game into reports.</summary>
public static partial class AnalyticsManager
{
    public static void TrackCurrency(CurrencyType type, int amount, bool isIncome, string place) =>
        TrackCurrency(type, amount, CurrencyManager.GetCurrency(type, AddingType.Prefs), isIncome, place);

    public static void TrackCurrency(CurrencyType type, int amount, int total, bool isIncome, string place)
    {
        if (amount == 0)
            return;
        amount = Math.Abs(amount);
        TrackResourceMovement(type, isIncome, amount, total, place);
        switch (type, isIncome)
        {
            case (CurrencyType.Money, true):
                PlexaController.SoftInCome(amount, total, place);
                break;
            case (CurrencyType.Money, false):
                PlexaController.SoftOutCome(amount, total, place);
                break;
            case (CurrencyType.Gold, true):
                PlexaController.HardInCome(amount, total, place);
                break;
            case (CurrencyType.Gold, false):
                PlexaController.HardOutCome(amount, total, place);
                break;
        }
    }

    public static void TrackUnitCards(PlayerUnitType type, int amount, bool isIncome, string place) =>
        TrackResourceMovement(type, isIncome, amount, UnitCardsStorage.UnitsCountByType(type), place, ResourceType.UnitCard);

    /// <summary>Here the card is the resource and the soldier its class; all other cards have it the other way round.</summary>
    public static void TrackUpgradeCards(PlayerUnitType type, int amount, bool isIncome, string place) =>
        TrackResourceMovement(ResourceType.UpgradesCard, isIncome, amount, UnitCardsStorage.GetUpgradesCardByType(type), place, type);

    public static void TrackTowerUnitsCards(TowerUnitType type, int amount, bool isIncome, string place) =>
        TrackResourceMovement(type, isIncome, amount, TowerCardsStorage.GetTowerCardInfo(type, false).cardsCount, place, ResourceType.TowerCard);

    public static void TrackTowerSkillCards(string skillKey, int amount, bool isIncome, string place) =>
        TrackResourceMovement(skillKey, isIncome, amount, TowerSkillsStorage.GetSkillsCountByKey(skillKey), place, ResourceType.AbilityCard);

    /// <param name="category">Null when the resource is a class of its own.</param>
    public static void TrackResourceMovement(object resource, bool isIncome, int amount, int amountTotal, string placeName, object? category = null)
    {
        if (amount == 0)
            return;
        PlexaController.TrackEvent("resource_movement", 0, 0, QanJson.ToJson(new ResourceMovementInfo
        {
            movement = isIncome ? "income" : "outcome",
            resource = resource.ToSnakeCase(),
            classType = (category ?? resource).ToSnakeCase(),
            amount = isIncome ? amount : Math.Abs(amount),
            amountTotal = amountTotal,
            source = placeName,
        }), "");
    }

    public static void TrackTasksScreenOpen() => PlexaController.TrackEvent("daily_tasks_screen_open", 0, 0, "", "");

    public static void TrackTaskRewardTaken(TaskGroupType group, int rewardNumber, string rewardName)
    {
        var prefix = group == TaskGroupType.None ? "" : $"{group.ToSnakeCase()}_";
        PlexaController.TrackEvent($"{prefix}task_reward_taken", rewardNumber, 0, rewardName, "");
    }

    public static void TrackTaskEvent(TaskGroupType group, TaskCardState state, int amount, string taskName) =>
        PlexaController.TrackEvent($"{group.ToSnakeCase()}_tasks_{state.ToSnakeCase()}", amount, 0, taskName, "");
}

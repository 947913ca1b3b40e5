namespace Content;

/// <summary>How each kind in the game is shown, in the order of the screens. Its name leads to its texts: "unit_rocket_bomber", "task_game_entry".</summary>
public static partial class Kinds
{
    public static readonly CommonObjectsData Shipped = new()
    {
        collectableResourcesData = Currencies,
        unitCardsData = Soldiers,
        characterParametersData = SoldierParameters,
        upgradedUnitsData = Towers,
        upgradeUnitParametersData = TowerParameters,
        abilitiesData = Abilities,
        cardsRarityData = Rarities,
        ranksData = Ranks,
        packageRewardData = Rewards,
        packagesData = Packages,
        previewPackagesData = Packages,
        taskGroupsData = TaskGroups,
        tasksData = Tasks,
        loseWindowHintData = Hints,
    };

    private static string Key(string family, Enum kind) => $"{family}_{kind.ToSnakeCase()}";
}

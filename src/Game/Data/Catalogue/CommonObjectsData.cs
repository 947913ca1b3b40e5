using System.Runtime.CompilerServices;

namespace Game;

/// <summary>What screens show of each kind in the game: pictures, colours, templates and the keys of texts, in the order of the screens.</summary>
public sealed class CommonObjectsData : SettingsAssetSingleton<CommonObjectsData>
{
    public OrderedDictionary<CharacterParameterType, CommonCharacterParameterData> characterParametersData = [];
    public OrderedDictionary<TowerUnitType, CommonUpgradedUnitData> upgradedUnitsData = [];
    public OrderedDictionary<SkillType, CommonAbilityData> abilitiesData = [];
    public OrderedDictionary<CurrencyType, CommonCollectableResourceData> collectableResourcesData = [];
    public OrderedDictionary<PlayerUnitType, CommonUnitCardData> unitCardsData = [];
    public OrderedDictionary<RarityType, CommonCardsRarityData> cardsRarityData = [];
    public OrderedDictionary<PackageRewardType, CommonPackageRewardData> packageRewardData = [];
    public OrderedDictionary<PackageType, CommonShopPackageData> packagesData = [];
    public OrderedDictionary<PackageType, CommonShopPackageData> previewPackagesData = [];
    public OrderedDictionary<UpgradeUnitParameterType, CommonUpgradeUnitParameterData> upgradeUnitParametersData = [];
    public OrderedDictionary<TaskType, CommonTasksData> tasksData = [];
    public OrderedDictionary<TaskGroupType, CommonTaskGroupData> taskGroupsData = [];

    /// <summary>By rank; the last entry also serves all higher ones.</summary>
    public OrderedDictionary<int, CommonRankData> ranksData = [];
    public OrderedDictionary<LoseWindowHintType, CommonLoseWindowHintData> loseWindowHintData = [];

    public static CommonCollectableResourceData GetCurrencyData(CurrencyType type) => Get(Instance.collectableResourcesData, type);
    public static CommonCharacterParameterData GetParameterData(CharacterParameterType type) => Get(Instance.characterParametersData, type);
    public static CommonUpgradedUnitData GetUpgradedUnitData(TowerUnitType type) => Get(Instance.upgradedUnitsData, type);
    public static CommonAbilityData GetAbilityData(SkillType type) => Get(Instance.abilitiesData, type);

    /// <summary>Null for a soldier without a card.</summary>
    public static CommonUnitCardData? GetUnitCardData(PlayerUnitType type) => Instance.unitCardsData.GetValueOrDefault(type);

    public static List<PlayerUnitType> GetUnitCardsCharacterTypes() => [.. Instance.unitCardsData.Keys];

    /// <summary>Null for a kind without a picture.</summary>
    public static CommonPackageRewardData? GetPackageRewardData(PackageRewardType type) => Instance.packageRewardData.GetValueOrDefault(type);

    public static CommonShopPackageData GetPackageData(PackageType type) => Get(Instance.packagesData, type);
    public static CommonShopPackageData GetPreviewPackageData(PackageType type) => Get(Instance.previewPackagesData, type);
    public static CommonCardsRarityData GetCardRarityData(RarityType type) => Get(Instance.cardsRarityData, type);
    public static CommonUpgradeUnitParameterData GetUpgradeUnitParameterTypeData(UpgradeUnitParameterType type) =>
        Get(Instance.upgradeUnitParametersData, type);
    public static CommonTasksData GetTasksData(TaskType type) => Get(Instance.tasksData, type);
    public static CommonLoseWindowHintData GetLoseWindowHintData(LoseWindowHintType type) => Get(Instance.loseWindowHintData, type);
    public static CommonTaskGroupData GetTaskGroupData(TaskGroupType type) => Get(Instance.taskGroupsData, type);

    public static CommonRankData GetRankData(int rankLevel)
    {
        var ranks = Instance.ranksData;
        return ranks.TryGetValue(rankLevel, out var data) ? data : ranks.GetAt(ranks.Count - 1).Value;
    }

    public static CommonRankData GetCurrentRankData() => GetRankData(SaveManager.RankLevel);

    private static TData Get<TKey, TData>(
        OrderedDictionary<TKey, TData> table, TKey key, [CallerArgumentExpression(nameof(table))] string name = "") where TKey : notnull =>
        table.TryGetValue(key, out var data) ? data : throw new KeyNotFoundException($"The catalogue has no {key} in {name.Split('.')[1]}.");
}

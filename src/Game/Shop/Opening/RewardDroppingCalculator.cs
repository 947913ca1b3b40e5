namespace Game;

/// <summary>Decides which soldier, tower or skill comes where a reward leaves that open, among those of which the player has some use.</summary>
public sealed class RewardDroppingCalculator
{
    /// <summary>The player lacks a skill that one of his towers can have.</summary>
    public static bool IsAnySkillMissing =>
        TowersSkills.Instance is { } skills && Usable(skills.TowersSkillsInfos).Exists(static skill => TowerSkillsStorage.GetTowerAbilityInfo(skill.key) is null);

    /// <summary>A new card. None if his rank allows no soldier of the list.</summary>
    public PlayerUnitType GetUnitCardType(RewardDropType dropType, List<PlayerUnitType> availableCharacterTypes)
    {
        var candidates = new List<RewardTypeCardInfo<PlayerUnitType>>();
        foreach (var type in availableCharacterTypes)
        {
            if (CommonObjectsData.GetUnitCardData(type) is null || !RankManager.Admits(type))
                continue;
            var count = UnitCardsStorage.UnitsCountByType(type);
            candidates.Add(new(type, count, count > 0));
        }
        return GetCharacterTypeByDropType(dropType, candidates);
    }

    /// <summary>Cards that improve a soldier: only for those whom the player has.</summary>
    public PlayerUnitType GetUnitUpgradeCardType(RewardDropType dropType, List<PlayerUnitType> availableCharacterTypes) => GetCharacterTypeByDropType(dropType,
        availableCharacterTypes.FindAll(UnitCardsStorage.HasAnyUnitCard)
            .ConvertAll(static type => new RewardTypeCardInfo<PlayerUnitType>(type, UnitCardsStorage.GetUpgradesCardByType(type), true)));

    /// <summary>Cards that improve a tower: none for one that is at its best.</summary>
    public TowerUnitType GetTowerUnitType(RewardDropType dropType, List<TowerUnitType> availableTowers) => GetCharacterTypeByDropType(dropType,
        availableTowers.FindAll(static type => !TowersInfoManager.IsMaxUpgrades(type)).ConvertAll(static type =>
            new RewardTypeCardInfo<TowerUnitType>(
                type, TowerCardsStorage.GetTowerCardInfo(type, isNeedSave: false).cardsCount, TowersInfoManager.IsTowerUnitOpened(type, out _))));

    /// <summary>Only skills that one of the player's towers can have, and none below the rank for skills.</summary>
    public (string SkillKey, BaseSkillSettings? Settings) GetSkillKey(RewardDropType rewardDropType, List<TowersSkillsInfo> availableSkills)
    {
        var found = GetCharacterTypeByDropType(rewardDropType, Usable(availableSkills).ConvertAll(static skill =>
        {
            var saved = TowerSkillsStorage.GetTowerAbilityInfo(skill.key);
            return new RewardTypeCardInfo<TowersSkillsInfo>(skill, saved?.count ?? 0, saved is not null);
        }));
        return (found?.key ?? "", found?.abilitySettings);
    }

    /// <summary>The type's default where there is nothing to choose.</summary>
    public T? GetCharacterTypeByDropType<T>(RewardDropType dropType, List<RewardTypeCardInfo<T>> characterTypeCardInfos) => dropType switch
    {
        RewardDropType.Random => Pick(characterTypeCardInfos),
        RewardDropType.LessCount => characterTypeCardInfos.DefaultIfEmpty().MinBy(static candidate => candidate.count).type,
        RewardDropType.MoreCount => characterTypeCardInfos.DefaultIfEmpty().MaxBy(static candidate => candidate.count).type,
        RewardDropType.Opened => Pick(characterTypeCardInfos.FindAll(static candidate => candidate.isOpened)),
        RewardDropType.Closed when characterTypeCardInfos.FindAll(static candidate => !candidate.isOpened) is { Count: > 0 } missing => Pick(missing),
        RewardDropType.Closed => Pick(characterTypeCardInfos), // a promise is never empty
        _ => default,
    };

    private static List<TowersSkillsInfo> Usable(List<TowersSkillsInfo> skills) => RankManager.HasRankForSkills
        ? skills.FindAll(static skill => skill.availableUnits.Exists(static tower => TowersInfoManager.IsTowerUnitOpened(tower, out _)))
        : [];

    private static T? Pick<T>(List<RewardTypeCardInfo<T>> candidates) => candidates.Count == 0 ? default : Dice.Game.Pick(candidates).type;
}

namespace Content;

/// <summary>
/// Says what the next opening of a package may bring: soldiers and skills with their chances, currencies with their amounts,
/// and all upgrade cards together.
/// </summary>
public class ContainsPanel : Component
{
    /// <summary>A currency that brings so many belongs into the main group.</summary>
    public const int MIN_VALUE_TO_MOVE_IN_VERTICAL_GROUP = 100;

    /// <summary>A kind without a template is left out.</summary>
    public Dictionary<PackageRewardType, ITemplate<ContainsPanelItem>> containsPanelItems = [];

    public required Node rewardParentTransform;

    /// <summary>For rare things, and for what finds no place in the main group.</summary>
    public required Node specialRewardParentTransform;
    public Image? background;
    public int maxItemsInVerticalLayout = 2;

    /// <summary>Soldiers and skills always go into the second group.</summary>
    public bool isSpecialParentForRareDrops = true;

    private readonly List<ContainsPanelItem> spawnedContainsPanelItems = [];

    private bool IsMainGroupFull => rewardParentTransform.Children.Count >= maxItemsInVerticalLayout;
    private Node FreeGroup => IsMainGroupFull ? specialRewardParentTransform : rewardParentTransform;

    public virtual void Initialize(IPackageObject<BasePackageObjectInfo> packageObject)
    {
        foreach (var item in spawnedContainsPanelItems)
            item.Node.Destroy();
        spawnedContainsPanelItems.Clear();
        var look = CommonObjectsData.GetPackageData(packageObject.PackageType);
        Show(background, look.containsPanelBackgroundSprite);
        var upgrades = new MinMaxInt();
        var upgradeKind = PackageRewardType.None;
        foreach (var entry in packageObject.GetCurrentPackageRewardInfoList(out _))
        {
            if (entry.rewardInfo is not { } reward)
                continue;
            switch (reward.packageRewardType)
            {
                case PackageRewardType.TowerSkill when !RankManager.HasRankForSkills:
                    break;
                case PackageRewardType.Character or PackageRewardType.TowerSkill:
                    var percent = MathF.Round(Math.Min(entry.chance, 1) * 100);
                    Add(reward.packageRewardType, isSpecialParentForRareDrops ? specialRewardParentTransform : FreeGroup, $"{percent}%", look);
                    break;
                case PackageRewardType.Currency:
                    Add(PackageRewardType.Currency, MakeRoom(reward), CreateItemContentString(AmountOf(entry)), look, reward.currencyType);
                    break;
                case PackageRewardType.CharacterUpgrade or PackageRewardType.TowerUpgrade:
                    upgrades.minValue += AmountOf(entry).minValue;
                    upgrades.maxValue += AmountOf(entry).maxValue;
                    upgradeKind = reward.packageRewardType;
                    break;
            }
        }
        if (upgrades.maxValue == 0)
            return;
        var summary = Add(upgradeKind, FreeGroup, CreateItemContentString(upgrades), look);
        if (!AbTestController.IsSeparatedShopPacks)
            summary?.Node.Order = 0;
    }

    /// <summary>Null for a kind that is not shown.</summary>
    public ContainsPanelItem? CreateRewardItem(PackageRewardType kind, Node parent) => containsPanelItems.GetValueOrDefault(kind)?.Create(parent);

    public string CreateItemContentString(MinMaxInt range) => range.minValue == range.maxValue
        ? LocalizedTexts.GetPcsText(range.minValue)
        : LocalizedTexts.GetPcsText($"{range.minValue}-{range.maxValue}");

    /// <summary>What may fail to come counts from 0.</summary>
    private static MinMaxInt AmountOf(PackageRewardInfo entry) =>
        new(entry.chance < 1 ? 0 : entry.rewardInfo!.minMaxCount.minValue, entry.rewardInfo!.minMaxCount.maxValue);

    internal static void Show(Image? image, IPicture? picture)
    {
        image?.IsOn = picture is not null;
        image?.Picture = picture;
    }

    private ContainsPanelItem? Add(
        PackageRewardType kind, Node parent, string text, CommonShopPackageData look, CurrencyType currencyType = CurrencyType.None)
    {
        if (CreateRewardItem(kind, parent) is not { } item)
            return null;
        spawnedContainsPanelItems.Add(item);
        item.Initialize(text, look, currencyType);
        return item;
    }

    /// <summary>A large amount takes the last place of the full main group.</summary>
    private Node MakeRoom(RewardInfo currency)
    {
        if (!IsMainGroupFull || currency.minMaxCount.maxValue < MIN_VALUE_TO_MOVE_IN_VERTICAL_GROUP)
            return FreeGroup;
        specialRewardParentTransform.Children.Add(rewardParentTransform.Children[^1]);
        return rewardParentTransform;
    }
}

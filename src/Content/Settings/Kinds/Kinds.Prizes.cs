using static Game.PackageType;

namespace Content;

public static partial class Kinds
{
    private static OrderedDictionary<PackageRewardType, CommonPackageRewardData> Rewards => new()
    {
        [PackageRewardType.Character] = new() { icon = Icons.Soldier },
        [PackageRewardType.CharacterUpgrade] = new() { icon = Icons.Cards },
        [PackageRewardType.Currency] = new() { icon = Icons.Money },
        [PackageRewardType.TowerUpgrade] = new() { icon = Icons.Towers },
        [PackageRewardType.TowerSkill] = new() { icon = Icons.Burst },
    };

    private static OrderedDictionary<PackageType, CommonShopPackageData> Packages => new()
    {
        [Regular] = Package(Regular, Portraits.SteelChest, Panels.Wood),
        [Gold] = Package(Gold, Portraits.GoldChest, Panels.Yellow),
        [ThankU] = Package(ThankU, Portraits.RewardChest, Panels.Purple),
        [PackageType.Tasks] = Package(PackageType.Tasks, Portraits.RewardChest, Panels.Green),
        [SeparatedThankU] = Package(SeparatedThankU, Portraits.RewardChest, Panels.Purple),
        [Squad] = Package(Squad, Portraits.SteelChest, Panels.Blue),
        [SquadVip] = Package(SquadVip, Portraits.GoldChest, Panels.Yellow),
        [PackageType.Tower] = Package(PackageType.Tower, Portraits.SteelChest, Panels.Orange),
        [TowerVip] = Package(TowerVip, Portraits.GoldChest, Panels.Red),
    };

    private static OrderedDictionary<TaskGroupType, CommonTaskGroupData> TaskGroups => new()
    {
        [TaskGroupType.Daily] = TaskGroup(TaskGroupType.Daily),
        [TaskGroupType.Weekly] = TaskGroup(TaskGroupType.Weekly),
    };

    private static OrderedDictionary<TaskType, CommonTasksData> Tasks =>
        new(Enum.GetValues<TaskType>().Where(static task => task != TaskType.None)
            .Select(static task => KeyValuePair.Create(task, new CommonTasksData { descriptionPatternKey = Key("task", task) })));

    private static CommonShopPackageData Package(PackageType type, Portrait chest, PanelStyle style)
    {
        var panel = new PanelPicture($"Packages/{type}", style);
        return new CommonShopPackageData
        {
            packageKey = Key("package", type), LabelTextKey = "package_value", iconSprite = chest, infoButtonSprite = Icons.Info,
            shopBackgroundSprite = panel, shopBigBackgroundSprite = panel, titleBackgroundSprite = panel, containsPanelBackgroundSprite = panel,
            containsPanelItemBackgroundSprite = PackagePanels.Plate, containsPanelItemNameBackgroundSprite = PackagePanels.Plate,
            containsPanelItemContentColor = Colours.Text,
            labelSprite = PackagePanels.Label, glowSprite = PackagePanels.Glow, blackout = PackagePanels.Shade,
        };
    }

    /// <summary>The same for all packages.</summary>
    private static class PackagePanels
    {
        private static readonly Colour light = Colours.White.Fade(0.5f);

        public static readonly PanelPicture
            Plate = new("Packages/Plate", Panels.Cream), Label = new("Packages/Label", Panels.Red), Shade = new("Packages/Shade", Panels.Dark),
            Glow = new("Packages/Glow", new PanelStyle(light, light, light) { Depth = 0, Outline = 0, Gloss = 0, Rim = 0, Shadow = 0 });
    }

    private static CommonTaskGroupData TaskGroup(TaskGroupType type) => new()
    {
        taskGroupPatternKey = Key("task_group", type), taskGroupHeaderPatternKey = Key("task_group_header", type),
        packageIcon = Portraits.SteelChest, lastPackageIcon = Portraits.GoldChest, openedPackageIcon = Icons.Check,
    };
}

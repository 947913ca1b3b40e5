namespace Content;

/// <summary>Packages of one sort, side by side under a title.</summary>
public sealed class ShopWindowPacksPanel : Component
{
    public List<BaseAnimation> animations = [];
    public required ITemplate<PackageUiPanel> packageUiPanelPrefab;
    public required Node packageLayoutGroups;

    public List<PackageUiPanel> Panels { get; } = [];

    /// <summary>Only those that the shop shows.</summary>
    public void Initialize(IEnumerable<PackageObject> packages)
    {
        foreach (var package in packages.Where(static package => package.packageInfo.isVisibleInShop))
        {
            var panel = packageUiPanelPrefab.Create(packageLayoutGroups);
            panel.CreatePackage(package);
            Panels.Add(panel);
        }
    }

    public void Show() => animations.Show();
}

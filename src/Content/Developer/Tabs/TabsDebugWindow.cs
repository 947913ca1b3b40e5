namespace Content;

/// <summary>What developers change in the whole game, page by page. Only the chosen page exists.</summary>
public sealed class TabsDebugWindow : BaseWindow
{
    public List<ITemplate<DebugTab>> tabs = [];
    public required Button closeButton;
    public required ITemplate<DebugTabUiView> uiDebugTabPrefab;

    /// <summary>The page and the keys to all pages hang below these.</summary>
    public required Node tabContentParent, uiTabParent;

    private readonly List<DebugTabUiView> uiTabs = [];
    private DebugTab? createdSelectedTab;

    public void TrySelectTab(DebugTabUiView chosen)
    {
        if (createdSelectedTab?.TabName == chosen.TabName)
            return;
        createdSelectedTab?.Node.Destroy();
        createdSelectedTab = chosen.ConnectedTab.Create(tabContentParent);
        foreach (var tab in uiTabs)
            tab.ShowSelected(tab == chosen);
    }

    protected override void Wake()
    {
        closeButton.Clicked += _ => Hide();
        foreach (var tab in tabs)
        {
            var view = uiDebugTabPrefab.Create(uiTabParent);
            view.Initialize(tab);
            view.OnTabSelected += TrySelectTab;
            uiTabs.Add(view);
        }
        TrySelectTab(uiTabs[0]);
    }
}

/*
 * Ties a key to the template of one page, shows that page's name, and reports a press through
 * OnTabSelected with itself as the argument; its colour changes only when ShowSelected is called.
 */
namespace Content;

/// <summary>The key that opens one page.</summary>
public sealed class DebugTabUiView : Component
{
    public required Label tabName;
    public required Button tabButton;
    public Colour notSelectedColor = Colour.White.Fade(0.5f), selectedTabColor = Colour.White;

    public event Action<DebugTabUiView>? OnTabSelected;

    /// <summary>
    /// Null until Initialize, so TabName must not be read before it.
    /// </summary>
    public ITemplate<DebugTab> ConnectedTab { get; private set; } = null!;
    public string TabName => ConnectedTab.Authored.TabName;

    public void Initialize(ITemplate<DebugTab> debugTab)
    {
        ConnectedTab = debugTab;
        tabName.Text = TabName;
    }

    public void ShowSelected(bool isSelected) => tabName.Colour = isSelected ? selectedTabColor : notSelectedColor;

    protected override void Wake() => tabButton.Clicked += _ => OnTabSelected?.Invoke(this);
}

namespace Content;

/// <summary>What developers change in the whole game, page by page. Only the chosen page exists.</summary>
public sealed class TabsDebugWindow : BaseWindow
{
    public static readonly Template<TabsDebugWindow> Window = new($"Windows/{WindowType.TabsDebug}", static () => new TabsDebugWindow());

    private readonly Node place = new("Page") { Rect = new Rect(Length.Full, Length.Fit), Components = { new Column() } };
    private readonly Row keys = Sheet.Line();

    private TabsDebugWindow()
    {
        AddTab("MAIN", static () => new DefaultTab());
        AddTab("CLOCK", static () => new ChangeTimeComponent());
        AddTab("VALUES", static () => new ChangeConfigDataComponent());
        AddTab("PLAN", static () => new UpgradesPlanTab());
        Rect = new Rect();
        Children.Add(new Sheet("Game", () => Hide()) { Children = { keys, place } });
    }

    protected override void Wake() => keys.Children[0].Need<Button>().Action!();

    private void AddTab(string name, Func<DebugTab> build)
    {
        Button key = null!;
        key = Sheet.Key(name, () =>
        {
            foreach (var other in keys.Children)
                other.GetBelow<Label>()!.Colour = Colour.White.Fade(other == key.Node ? 1 : 0.5f);
            place.Children.Clear();
            place.Children.Add(build());
        });
        keys.Children.Add(key);
    }
}

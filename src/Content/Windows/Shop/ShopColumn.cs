namespace Content;

/// <summary>The shop: packages under an awning.</summary>
public static class ShopColumn
{
    private const float Top = 200;

    private static readonly Template<ShopWindowPacksPanel>
        soldiers = Group("Soldiers", "Soldiers", Panels.Blue, PackageCards.Card, 2), towers = Group("Towers", "Towers", Panels.Orange, PackageCards.Card, 2),
        gifts = Group("Gifts", "For you", Panels.Purple, PackageCards.Wide, 1), all = Group("Packages", "Packs", Panels.Blue, PackageCards.Card, 2);

    public static readonly Template<ShopMenuWindow> Window = WindowTemplate.Of<ShopMenuWindow>(WindowType.ShopMenu, static () =>
    {
        var fade = Appearing.Fade(seconds: 0.2f);
        var column = new Column { Gap = 44, Margins = new Margins(0, 0, 60, 60), Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top } };
        var flights = new FlightArea();
        var scroll = new Scroll
        {
            Rect = new Rect(Length.Full, Length.Full - Top - MenuBar.Height) { At = Spot.Bottom, Y = MenuBar.Height },
            Components = { new ClipArea() }, Children = { column },
        };
        return new ShopMenuWindow
        {
            animations = { fade }, packagesPanelPrefab = all,
            soldierPacksPanelPrefab = soldiers, towersPacksPanelPrefab = towers, specialPacksPanelPrefab = gifts,
            dailyRewardPanelPrefab = DailySlots.Panel, dailyRewardFlight = flights.OfRewards(), packageLayoutGroup = column, scrollRect = scroll, delayBetweenShowPackages = 0.1f,
            Rect = new Rect(), Components = { new Group(), fade, new Raised(-1) },
            Children = { Backdrop.Warm(), scroll, new Awning { Rect = new Rect(Length.Screen, Top + 10) { At = Spot.Top } }, flights },
        };
    });

    private static Template<ShopWindowPacksPanel> Group(string name, string title, PanelStyle ribbon, Template<PackageUiPanel> card, int columns) =>
        WindowTemplate.Of<ShopWindowPacksPanel>($"Shop/{name}", () =>
        {
            var pop = Appearing.Pop();
            var size = card.Sample.Rect.Size;
            var cards = new Grid(columns) { Gap = Space.Gutter, CellWidth = size.X, CellHeight = size.Y, Rect = new Rect(Length.Full, Length.Fit) };
            return new Column
            {
                Gap = 34, Rect = new Rect(Length.Full, Length.Fit),
                Children = { new Ribbon(title, ribbon) { Rect = new Rect(560, 118), Components = { pop } }, cards },
                Components = { new ShopWindowPacksPanel { animations = { pop }, packageUiPanelPrefab = card, packageLayoutGroups = cards } },
            };
        });
}

namespace Content;

/// <summary>The developers' window of the whole game.</summary>
public static class TabsSheet
{
    private const int MostOfEach = 9;

    private static readonly Template<DebugTab>
        main = Page("MAIN", static page =>
        {
            var version = new Choice();
            var language = new Choice();
            page.Components.Add(new ChangeRemoteConfigVersion { versionDropdown = version });
            page.Components.Add(new ChangeLanguageComponent { languagesDropdown = language });
            Add(page, Sheet.Line(Options.Advertisements(), Options.PicturesASecond()), Options.NoWindows(), Sheet.Line(Sheet.Caption("Balance"), version),
                Sheet.Line(Sheet.Caption("Language"), language), Options.Key("Write the log to a file", QanConsole.ShareLogs), Options.NewPlayer());
        }),
        clock = Page("CLOCK", static page =>
        {
            var now = Sheet.Caption("");
            var add = Sheet.Key("Add this time");
            var set = Sheet.Key("Set this date");
            TextField[] fields = [new("days"), new("hours"), new("minutes"), new("seconds"), new("year"), new("month"), new("day"), new("hour")];
            page.Components.Add(new ChangeTimeComponent
            {
                fieldCurrentTime = now, addTimeButton = add, setTimeButton = set,
                addDaysInputField = fields[0], addHoursInputField = fields[1], addMinutesInputField = fields[2], addSecondsInputField = fields[3],
                setYearInputField = fields[4], setMonthInputField = fields[5], setDayInputField = fields[6], setHourInputField = fields[7],
            });
            Add(page, now, Sheet.Line(fields[0], fields[1], fields[2], fields[3]), add, Sheet.Line(fields[4], fields[5], fields[6], fields[7]), set);
        }),
        values = Page("VALUES", static page =>
        {
            var save = Sheet.Key("Play with these");
            var reset = Sheet.Key("As they were");
            var export = Sheet.Key("Write balance.csv");
            var answer = new Label("", Plain.Text) { Wraps = true };
            answer.Rect = new Rect(Length.Full, Length.Fit);
            page.Components.Add(new ChangeConfigDataComponent
            {
                saveButton = save, resetButton = reset, exportButton = export, answer = answer,
                addRow = (name, editor) => page.Children.Add(Sheet.Line(Sheet.Caption(name), editor)),
            });
            Add(page, Sheet.Line(save, reset, export), answer);
        }),
        plan = Page("PLAN", static page =>
        {
            TextField power = new("combat power"), soldiers = new("soldiers"), towers = new("towers");
            var answer = new Label("", Plain.Text) { Align = Spot.TopLeft, Rect = new Rect(Length.Full, Length.Fit) };
            Add(page, Sheet.Caption("The cheapest upgrades that lead to"), Sheet.Line(power, soldiers, towers),
                Options.Key("Plan them", () => answer.Text = Plan(power.Text.ToInt(), soldiers.Text.ToInt(), towers.Text.ToInt())), answer);
        });

    private static readonly Template<DebugTabUiView> key = new("Developer/TabKey", static () =>
    {
        var button = Sheet.Key("");
        button.Components.Add(new DebugTabUiView { tabButton = button, tabName = button.Node.GetBelow<Label>()! });
        return button;
    });

    public static readonly Template<TabsDebugWindow> Window = new($"Windows/{WindowType.TabsDebug}", static () =>
    {
        var sheet = new Sheet("Game");
        var keys = Sheet.Line();
        var page = new Column { Rect = new Rect(Length.Full, Length.Fit) };
        Add(sheet, keys, page);
        sheet.Components.Add(new TabsDebugWindow
        {
            tabs = { main, clock, values, plan }, closeButton = sheet.Close, uiDebugTabPrefab = key, uiTabParent = keys, tabContentParent = page,
        });
        return sheet;
    });

    /// <summary>For plain soldiers and machine guns, as the balance has them now.</summary>
    private static string Plan(int power, int soldiers, int towers)
    {
        var levels = Enumerable.Range(1, UnitCardsInfoManager.GetMaxUpgradeLevel(PlayerUnitType.Soldier));
        return new CalculateCp
        {
            wantedCp = power, soldiersCount = Math.Clamp(soldiers, 0, MostOfEach), towersCount = Math.Clamp(towers, 0, MostOfEach),
            unitCp = [.. levels.Select(static level => UnitCardsInfoManager.GetCombatPower(PlayerUnitType.Soldier, level, RarityType.Common))],
            towerCp = [.. levels.Select(static level => TowersInfoManager.GetCardLevelInfo(TowerUnitType.MachineGun, level)?.combatPower ?? 0)],
        }.CalculateUnits();
    }

    private static Template<DebugTab> Page(string name, Action<Column> fill) => new($"Developer/{name}", () =>
    {
        var page = new Column { Gap = 12, Rect = new Rect(Length.Full, Length.Fit), Components = { new DebugTab { TabName = name } } };
        fill(page);
        return page;
    });

    private static void Add(Piece place, params ReadOnlySpan<Node> rows)
    {
        foreach (var row in rows)
            place.Children.Add(row);
    }
}

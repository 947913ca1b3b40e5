namespace Content;

/// <summary>The lower half of a soldier's page: his level, what he can do, and what it takes to make him better.</summary>
internal sealed class SoldierSheet : Piece
{
    private const int SkillsShown = 3;

    private static readonly PanelStyle paper = Panels.Cream with { Radius = 44, Depth = 0, Shadow = 0, Outline = 4 };

    public SoldierSheet(CustomButton salvage, CustomButton upgrade)
    {
        Hop.showUiAnimationInfo = new(0.4f, 0) { isNeedIgnoreTimeScale = true };
        Level.Components.Add(Hop);
        Gathered = new Panel(Panels.Dark with { Radius = 32 }) { Rect = new Rect(400, 64) { At = Spot.TopRight, X = -36, Y = -104 }, Children = { Cards } };
        var list = new Column { Gap = 8, Align = Spot.Top, Rect = new Rect(Length.Full - 72, 690) { At = Spot.Top, Y = -180 } };
        foreach (var row in Parameters)
            list.Children.Add(row);
        foreach (var row in Skills)
            list.Children.Add(row);
        Components.Add(new Panel(paper));
        Children.Add(Level);
        Children.Add(Gathered);
        Children.Add(list);
        Children.Add(new Row
        {
            Gap = Space.Gutter, Rect = new Rect(Length.Full - 72, 132) { At = Spot.Bottom, Y = 34 },
            Children = { new TextButton("Salvage", Panels.Red, size: 42) { Rect = new Rect(260, 128), Components = { salvage } }, UpgradeKey(upgrade) },
        });
    }

    public Label Level { get; } = new("", Lettering.Number.At(44)) { Align = Spot.Left, Rect = new Rect(340, 60) { At = Spot.TopLeft, X = 46, Y = -106 } };

    /// <summary>Of the level, when it has risen.</summary>
    public Hopping Hop { get; } = new();

    /// <summary>Holds the cards that are there for the next level.</summary>
    public Node Gathered { get; }
    public PriceTag Cards { get; } = new(null, size: 40);
    public PriceTag Money { get; } = new(Icons.Money, CurrencyType.Money, 40);

    public ParameterRow[] Parameters { get; } =
    [
        new(CharacterParameterType.Damage), new(CharacterParameterType.Health),
        new(CharacterParameterType.FireRate), new(CharacterParameterType.CriticalChance),
    ];

    public SkillRow[] Skills { get; } = [.. Enumerable.Range(0, SkillsShown).Select(static _ => new SkillRow())];

    private PushButton UpgradeKey(CustomButton upgrade)
    {
        Money.Rect.Y = -28;
        return new PushButton(Panels.Green)
        {
            Rect = new Rect(Length.Full, 128), Components = { upgrade, Shortcut.GoOn },
            Children = { new Label("Upgrade", Lettering.Key.At(42)) { Rect = new Rect(Length.Full - 30, 56) { Y = 26 } }, Money },
        };
    }
}

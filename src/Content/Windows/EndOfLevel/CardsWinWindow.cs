namespace Content;

/// <summary>The level is won: what was earned, and which towers did most for it. The squad dances behind it.</summary>
public sealed class CardsWinWindow : CardsEndLevelWindow
{
    /// <summary>Seconds from one tower to the next.</summary>
    private const float RowSeconds = 0.2f;

    public static readonly Template<CardsWinWindow> Window =
        WindowTemplate.Of<CardsWinWindow>(WindowType.CardsWinWindow, static () => new CardsWinWindow().Build());

    private readonly Column towers = new() { Gap = 8, Rect = new Rect(Length.Full, Length.Fit) };
    private readonly Label heading = new("Best towers", Lettering.Title.At(46)) { Rect = new Rect(Length.Full, 52) };

    protected override CurrencyType[] ShowedCurrencies { get; } = [CurrencyType.Gold, CurrencyType.Money];

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        if (screenInfo is CardsWinWindowInfo info)
        {
            foreach (var tower in info.defendUnitInfos.Where(static tower => Percentage.Of(tower.damageFactor) > 0)
                .OrderByDescending(static tower => tower.damageFactor).Take(CardsWinWindowInfo.MostTowers))
                towers.Children.Add(new TowerShare(tower, RowSeconds * towers.Children.Count, isBest: towers.Children.Count == 0));
        }
        heading.Node.IsOn = towers.Children.Count > 0;
    }

    private Node Build()
    {
        var fade = Appearing.Fade(seconds: 0.2f);
        animations.Add(fade);
        Keys.Rect.Y = 150;
        return new Node
        {
            Rect = Rect.OverScreen(), Components = { this },
            Children =
            {
                new Dusk(showsSquad: true), new Radiance(Dusk.SquadAt, showsSquad: true),
                new Node("Page")
                {
                    Rect = new Rect(), Components = { new Group(), fade },
                    Children = { new Celebration("Victory!"), Trophy(), new SidePage { Children = { Sum(), Keys } }, Flight },
                },
            },
        };
    }

    /// <summary>However much it is, it lies on the keys and leaves the squad its room below the title.</summary>
    private Column Sum() => new()
    {
        Gap = 12, Align = Spot.Bottom, Rect = new Rect(Length.Full - 110, 940) { At = Spot.Bottom, Y = 356 }, Children = { Earnings, heading, towers },
    };

    private static Image Trophy() => new(Icons.Trophy)
    {
        Rect = new Rect(290, 290) { At = Spot.Top, Y = -96 }, Components = { new Popping(0.35f, 0.5f) },
    };
}

namespace Gallery;

/// <summary>Windows with what a level would have told them.</summary>
internal static partial class Trials
{
    private static (Node, Action) Won() => Open(WindowType.CardsWinWindow, static () => new CardsWinWindowInfo
    {
        earnedCurrencies = { new(CurrencyType.Money, 1200), new(CurrencyType.Gold, 20) },
        defendUnitInfos =
        {
            new() { upgradedUnitType = TowerUnitType.DroneGun, damageFactor = 0.5f },
            new() { upgradedUnitType = TowerUnitType.WatcherTower, damageFactor = 0.1f },
            new() { upgradedUnitType = TowerUnitType.SoldierBarrack, damageFactor = 0.2f },
            new() { upgradedUnitType = TowerUnitType.GrenadeLauncher, damageFactor = 0.12f },
            new() { upgradedUnitType = TowerUnitType.TeslaGun, damageFactor = 0.06f },
            new() { upgradedUnitType = TowerUnitType.PillBox, damageFactor = 0.02f },
        },
    });

    private static (Node, Action) Lost() => Open(WindowType.CardsLoseWindow, static () => new CardsLoseWindowInfo
    {
        earnedCurrencies = { new(CurrencyType.Money, 300), new(CurrencyType.Gold, 0) },
    });

    /// <summary>Enough to rise, with an offer of more.</summary>
    private static (Node, Action) Risen() => Open(WindowType.Rank, static () =>
    {
        const int earned = 5;
        ProgressManager.LastCompletedLevel = 5;
        RankManager.AddRankPoints(earned);
        return new RankWindowInfo { rankPointsEarned = earned };
    });

    private static (Node, Action) Open(WindowType type, Func<BaseWindowInfo> tell)
    {
        var windows = new Node("Windows") { Rect = new Rect() };
        var manager = new WindowManager { windowsPrefabPaths = WindowTemplate.Paths, windowTransform = windows };
        var screen = new Node("Screen")
        {
            Rect = new Rect(), Components = { manager }, Children = { windows, BalanceBar.With(canHide: false, CurrencyType.Gold, CurrencyType.Money) },
        };
        SaveManager.SetCurrency(CurrencyType.Money, 12480);
        SaveManager.SetCurrency(CurrencyType.Gold, 365);
        return (screen, () => manager.Hide(type, () => manager.ShowWindow(type, tell())));
    }
}

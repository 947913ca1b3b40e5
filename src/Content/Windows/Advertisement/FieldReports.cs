namespace Content;

/// <summary>In place of advertisements: a few seconds with one of the game's own things, and something worth knowing about it.</summary>
public sealed class FieldReports : IAdvertisement
{
    public static readonly FieldReports Shipped = new();

    private static readonly FieldReport[] reports =
    [
        About(SoldierKinds.Soldier.Figures, "build"),
        About(SoldierKinds.Shotgun.Figures, "merge"),
        About(SoldierFigures.Medic, "heal"),
        About(SoldierKinds.Sniper.Figures, "star"),
        About(TowerKinds.MachineGun, "lost"),
        About(TowerKinds.WatcherTower, "watchtower"),
        About(TowerKinds.TeslaGun, "tesla"),
        About(TowerKinds.HowitzerCannon, "howitzer"),
    ];

    public string Name => "Windows/FieldReports";

    /// <summary>Never the same one twice running.</summary>
    public IGuest Show(Action<bool> onClosed)
    {
        var next = Dice.Looks.Pick(reports.Where(static report => report.IsOfUse && report.TextKey != SaveManager.LastFieldReport).ToArray());
        SaveManager.LastFieldReport = next.TextKey;
        return new FieldReportScreen(next, onClosed);
    }

    private static FieldReport About(TowerKind tower, string what) => About(tower.Figure, what, tower.Type);

    private static FieldReport About(Figure figure, string what, TowerUnitType tower = TowerUnitType.None)
    {
        var name = $"Reports/{figure.Name}";
        var shot = new Shot(760, 760) { Yaw = 28, Pitch = 10 };
        var picture = figure.Moves.Body is [.., var atRest] // the move that needs no reason
            ? new Portrait(name, figure, atRest.Clips[0], 0, shot)
            : new Portrait(name, figure.Model, shot);
        return new FieldReport(picture, $"fieldreport_{what}", tower);
    }
}

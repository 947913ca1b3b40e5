namespace Content.Tests;

/// <summary>Building in the first level, as a player does it.</summary>
public class BuildingTests : FlowTest
{
    private readonly Store store = new();

    [Fact]
    public void APartOfAPriceIsThereAgainAndTheTowerStandsWhenTheRestIsPaid()
    {
        StartLevel(store);
        Pay(60);
        Assert.Equal((0, 60, 0), Look());
        App.Quit();
        StartLevel(store);
        Assert.Equal((0, 60, 0), Look());
        Pay(50);
        Assert.Equal((1, 0, 10), Look());
        Pay(300);
        Assert.Equal((2, 0, 160), Look());
        App.Quit();
        StartLevel(store);
        Assert.Equal((2, 0, 160), Look());
        Assert.True(Spot.SpawnedUnit!.IsAlive);
    }

    /// <summary>A tower that falls in a wave comes back with that wave. Once the wave is won, it is gone for good, and its place asks for a new one.</summary>
    [Theory]
    [InlineData(false, 2, true)]
    [InlineData(true, 0, false)]
    public void ALostTowerStaysLostWhenItsWaveIsWon(bool isWon, int steps, bool stands)
    {
        StartLevel(store);
        Pay(250);
        Pay(0);
        Level!.WaveController.ForceStartWave();
        Spot.SpawnedUnit!.KillInstant();
        if (isWon)
            Level.WaveController.ForceSkipCurrentWave();
        Frames(10);
        App.Quit();
        StartLevel(store);
        Assert.Equal((steps, stands, 2), (Spot.UpgradeLevel, Spot.IsSpawned, Level!.UpgradedDefenceUnits.Count(static spot => spot.Node.IsOn)));
        Pay(100);
        Assert.Equal(stands ? 2 : 1, Spot.UpgradeLevel);
    }

    /// <summary>Every kind, with every star, lost and built again: nothing may fail on the way.</summary>
    [Fact]
    public void EveryTowerCanBeHadWithAllItsStars()
    {
        StartLevel(store);
        foreach (var template in TowerSpots.All)
        {
            var spot = template.Create(new Vector3(8, 0, 20), Quaternion.Identity);
            spot.Initialize();
            spot.CreateMaxUnitDebug();
            Assert.Equal((template.Name, 4, true), (template.Name, spot.UpgradeLevel, spot.IsFullUpgraded));
            Frames(20);
            spot.SpawnedUnit!.KillInstant();
            spot.SpawnAllResourcesDebug();
            Assert.True(spot.IsSpawned);
            Frames(20);
            spot.Node.Destroy();
        }
    }

    private static UpgradedTowerController Spot => Level!.UpgradedDefenceUnits[0];

    private static (int Steps, int Paid, int Steel) Look() =>
        (Spot.UpgradeLevel, Spot.currentResourceAmount.GetValueOrDefault(CurrencyType.Steel), SaveManager.GetCurrency(CurrencyType.Steel));

    private static void Pay(int steel)
    {
        CurrencyManager.AddCurrency(CurrencyType.Steel, steel, AddingType.PrefsAndUi, "");
        var lead = PlayerController.Instance.MainPointToFollow!.Node;
        var away = lead.Position;
        lead.Position = Spot.Node.Position - new Vector3(0, 0, 1.5f);
        Frames(2);
        Joystick.Instance.OnPointerUp();
        Frames(150);
        lead.Position = away;
        Frames(2);
    }
}

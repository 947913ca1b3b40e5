namespace Content.Tests;

public class FuelTests : FlowTest
{
    /// <summary>Nobody is punished for getting in early, and nobody rides for ever.</summary>
    [Fact]
    public void ARideLastsFromTheFirstEnemiesOn()
    {
        Start(GameScene.Scene);
        LevelManager.TestLevelPath = "Levels/Meadow04";
        Until(static () => IsSquadFree, 10);
        var (squad, place) = (PlayerController.Instance, Level!.Node.GetBelow<VehicleActivator>(alsoInactive: true)!);
        squad.MainPointToFollow!.Node.Position = place.Node.Position + new Vector3(0, 0, 2);
        Until(() => squad.IsInVehicle, 20);
        var wholeRide = (int)(place.vehicleUnit.fuel!.capacity / Clock.PhysicsStep) + 50;
        Frames(wholeRide);
        Assert.True(squad.IsInVehicle);
        Level!.MainBase.CanReceiveDamage = place.vehicleUnit.CanReceiveDamage = false;
        Level.WaveController.IsNeedSpawn = true;
        Level.WaveController.ForceStartWave();
        Frames(wholeRide);
        Assert.False(squad.IsInVehicle);
    }
}

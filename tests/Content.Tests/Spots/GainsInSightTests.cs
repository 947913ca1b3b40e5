namespace Content.Tests;

public class GainsInSightTests : FlowTest
{
    [Fact]
    public void PricesBehindTheLinesOfANewStarGiveWayForAMoment()
    {
        StartLevel(SecondLevel());
        var tower = Level!.UpgradedDefenceUnits[0];
        tower.SpawnAllResourcesDebug();
        Until(() => tower.IsSpawned, 3);
        var lines = tower.Node.Find("Gains")!;
        var behind = lines.Position + Cameras.Main!.Node.Forward * 4;
        Assert.False(GainsInSight.LieOver(behind));
        tower.IsUpgradeAvailable = true;
        tower.SpawnAllResourcesDebug();
        Until(() => GainsInSight.LieOver(behind), 3);
        Assert.False(GainsInSight.LieOver(tower.Node.Find("Price")!.Position));
        Until(() => !GainsInSight.LieOver(behind), 5);
    }

    [Fact]
    public void WhatTheNextStarBringsIsToldOnlyWhileTheTowerStands()
    {
        StartLevel(SecondLevel());
        var tower = Level!.UpgradedDefenceUnits[0];
        var lines = tower.Node.Find("Gains")!;
        tower.SpawnAllResourcesDebug();
        Until(() => tower.IsSpawned, 3);
        var arrow = MarkerArrows.TowerDown.Create(tower.Node.Position, Quaternion.Identity);
        var overStars = arrow.Position.Y;
        PlayerController.Instance.MainPointToFollow!.Node.Position = tower.Node.Position - new Vector3(0, 0, 1.5f);
        Until(() => GainsInSight.LieOver(lines.Position), 2);
        Until(() => arrow.Position.Y > overStars + 1, 2); // it makes room for the list
        tower.SpawnedUnit!.KillInstant();
        Until(() => !GainsInSight.LieOver(lines.Position), 2);
    }
}

namespace Content;

/// <summary>Shows what steel would bring here, before it is paid: how far a tower would shoot, and what the next star would make better.</summary>
internal sealed class Prospect(UpgradedTowerController spot, UpgradeUnitPopup nextStar, GroundSector reach) : Component, ILateStep
{
    private const float GrowsPerSecond = 4;

    private bool isNear;

    void ILateStep.LateStep()
    {
        var step = GrowsPerSecond * Clock.FrameSeconds;
        reach.Scale = Math.Clamp(isNear && !spot.IsSpawned ? 1 : 0, reach.Scale - step, reach.Scale + step);
    }

    protected override void Wake()
    {
        spot.showResourcesZone!.OnEnter += _ => isNear = true;
        spot.showResourcesZone.OnExit += _ => isNear = false;
        spot.transferResourcesZone!.OnEnter += _ => TellOfNextStar();
        spot.transferResourcesZone.OnExit += _ => nextStar.Hide();
        spot.OnUpgraded += _ => nextStar.Hide();
    }

    protected override void Start()
    {
        reach.Scale = 0;
        reach.Colour = Emplacement.ColourOn(LevelManager.Weather);
        reach.Node.LocalRotation = Turning.FromYaw(spot.localYEulerAnglesForUnit);
    }

    private void TellOfNextStar()
    {
        if (spot is not { IsSpawned: true, IsFullUpgraded: false, IsUpgradeAvailable: true })
            return;
        nextStar.Initialize(spot.defenceUnitUpgrades.GetChangedUnitParameters(spot.UpgradeLevel), spot.upgradedUnitType);
        nextStar.Show();
    }
}

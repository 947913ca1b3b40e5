namespace Content;

/// <summary>
/// Tells the player whether a place takes his steel. When it has sold something, or his purse ran dry, ring and price stay pale until the squad
/// has stepped out: before that, nothing more happens. In a fight such a price goes, as it lies over the soldiers who stand there.
/// </summary>
internal sealed class Readiness(BaseResourceCollectorController place, PriceSign price, ModelView ring) : Component, ILateStep
{
    private const float PaleRing = 0.25f, PalePrice = 0.55f, FadesPerSecond = 3;

    /// <summary>From 0 for pale to 1.</summary>
    private float colour = 1;

    /// <summary>From 0 for gone to 1: how much of a pale price is left.</summary>
    private float rest = 1;

    void ILateStep.LateStep()
    {
        price.Stars = place is UpgradedTowerController { IsSpawned: true } spot ? spot.UpgradeLevel + 1 - spot.Stars : 0;
        var (wantedColour, wantedRest) = (place.NeedsNewVisit ? 0 : 1, IsFighting ? 0 : 1);
        if (colour == wantedColour && rest == wantedRest)
            return;
        var step = FadesPerSecond * Clock.FrameSeconds;
        colour = Math.Clamp(wantedColour, colour - step, colour + step);
        rest = Math.Clamp(wantedRest, rest - step, rest + step);
        price.Alpha = float.Lerp(PalePrice * rest, 1, colour);
        ring.Look.Alpha = float.Lerp(PaleRing, 1, colour);
        ring.Look.Grey = 1 - colour;
    }

    protected override void Start() => IsOn = App.IsDrawn;

    private static bool IsFighting => LevelManager.IsInstanceExist && LevelManager.Instance.CurrentLevel is { WaveController.IsWaveRunning: true };
}

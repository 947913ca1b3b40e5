namespace Content;

/// <summary>Hangs over a build spot, above the stars of whatever tower rises there, and above what the next one would bring.</summary>
internal sealed class OverStars : Component, ILateStep
{
    /// <summary>Metres above an empty spot, and above a row of stars.</summary>
    private const float OverGround = 2.5f, OverRow = 0.8f;

    private const float RisesPerSecond = 7;

    private UpgradedTowerController? spot;
    private Prospect? prospect;

    private float Height => spot is { IsSpawned: true, upgradedUnitStarsComponent: { } stars }
        ? stars.Node.Position.Y + OverRow + (prospect?.ListHeight ?? 0) : OverGround;

    void ILateStep.LateStep() => Rise(1 - MathF.Exp(-RisesPerSecond * Clock.FrameSeconds));

    protected override void Enable()
    {
        var spots = LevelManager.IsInstanceExist ? LevelManager.Instance.CurrentLevel?.UpgradedDefenceUnits : null;
        spot = spots?.MinBy(spot => Vector3.DistanceSquared(spot.Node.Position, Node.Position with { Y = 0 }));
        prospect = spot?.Node.Get<Prospect>();
        Rise(1);
    }

    private void Rise(float share) => Node.Position = Node.Position with { Y = float.Lerp(Node.Position.Y, Height, share) };
}

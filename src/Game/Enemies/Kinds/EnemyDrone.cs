namespace Game;

/// <summary>Hovers over web traps.</summary>
public sealed class EnemyDrone : Enemy
{
    /// <summary>Degrees per second.</summary>
    public float propellerRotationSpeed;
    public DronePropeller dronePropeller;

    public override bool ShouldIgnoreWebTrap => true;

    public override void FrameStep()
    {
        base.FrameStep();
        if (App.IsDrawn)
            dronePropeller.AddYAngle(propellerRotationSpeed * Clock.FrameSeconds);
    }
}

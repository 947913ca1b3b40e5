namespace Game;

/// <summary>Its treads also run while it turns on the spot. When it drives, they run with the ground by themselves.</summary>
public sealed class EnemyPlasmaTank : EnemyTank
{
    /// <summary>Plates a second.</summary>
    public float trackRotateSpeed;

    /// <summary>From 1 to −1: how far off its way it must be for the full speed, as the cosine of the angle.</summary>
    public float trackRotateFactorOnBodyRotate;

    private float rotateTrackBySpeedMultiplayer = 1;

    public override void Initialize()
    {
        base.Initialize();
        rotateTrackBySpeedMultiplayer = 1;
    }

    public override void SetRunAnimatorMultiplier(float multiplier)
    {
        base.SetRunAnimatorMultiplier(multiplier);
        rotateTrackBySpeedMultiplayer = multiplier;
    }

    public override void SetRotation(Vector3 direction, bool isInstance)
    {
        base.SetRotation(direction, isInstance);
        if (LastMoveDistance > RunAnimationThreshold || UnitDataBehaviour?.MainMesh is not { } mesh || trackRotateFactorOnBodyRotate == 1)
            return;
        var offWay = Vector3.Dot(direction.ToDirection(), Node.Forward) - 1;
        var share = Math.Clamp(offWay / (trackRotateFactorOnBodyRotate - 1), 0, 1);
        mesh.Look.Shift += share * trackRotateSpeed * rotateTrackBySpeedMultiplayer * Clock.FrameSeconds;
    }
}

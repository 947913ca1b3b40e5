namespace Content;

/// <summary>
/// Lies on what a sign offers: it is seen only while the squad is near, or the field would be full of offers, and while no enemy is, or it would
/// promise what nobody gets in a fight.
/// </summary>
internal sealed class SeenNearby : Component, IFrameStep
{
    private const float Seconds = 0.2f;

    private readonly Group group = new();

    /// <summary>How near.</summary>
    public float Metres { get; set; } = 6;

    void IFrameStep.FrameStep()
    {
        var wanted = IsSeen ? 1 : 0;
        if (group.Alpha != wanted)
            group.Alpha = Math.Clamp(group.Alpha + (wanted > group.Alpha ? 1 : -1) * Clock.RealFrameSeconds / Seconds, 0, 1);
    }

    protected override void Wake()
    {
        Node.Components.Add(group);
        group.Alpha = IsSeen ? 1 : 0;
    }

    private bool IsSeen => !PlayerController.IsInstanceExist || PlayerController.Instance.MainPointToFollow is not { } squad
        || (Vector3.DistanceSquared(squad.Position with { Y = 0 }, Node.Position with { Y = 0 }) < Metres * Metres && !Danger.IsNearSquad);
}

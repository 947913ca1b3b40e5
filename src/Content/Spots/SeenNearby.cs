namespace Content;

/// <summary>
/// Lies on what a sign offers: it is seen only while the squad is near, or the field would be full of offers, and while no enemy is, or it would
/// promise what nobody gets in a fight.
/// </summary>
internal sealed class SeenNearby : Component, IFrameStep
{
    private const float Seconds = 0.2f;

    /// <summary>Seconds between two looks.</summary>
    private const double LooksEvery = 0.3;

    private readonly Group group = new();
    private bool isSeen;
    private double nextLook;

    /// <summary>How near.</summary>
    public float Metres { get; set; } = 6;

    void IFrameStep.FrameStep()
    {
        if (Clock.Seconds >= nextLook)
            Look();
        var wanted = isSeen ? 1 : 0;
        if (group.Alpha != wanted)
            group.Alpha = Math.Clamp(group.Alpha + (wanted > group.Alpha ? 1 : -1) * Clock.RealFrameSeconds / Seconds, 0, 1);
    }

    protected override void Wake()
    {
        Node.Components.Add(group);
        Look();
        group.Alpha = isSeen ? 1 : 0;
    }

    private void Look()
    {
        nextLook = Clock.Seconds + LooksEvery;
        isSeen = !PlayerController.IsInstanceExist || PlayerController.Instance.MainPointToFollow is not { } squad
            || (Vector3.DistanceSquared(squad.Position with { Y = 0 }, Node.Position with { Y = 0 }) < Metres * Metres && !Danger.IsNear(squad.Position));
    }
}

namespace Content;

/// <summary>
/// Lies on what a sign offers: it is seen only while the squad is near, or the field would be full of offers, and while no enemy is, or it would
/// promise what nobody gets in a fight. It is pale before whoever stands there and is not asked.
/// </summary>
internal sealed class SeenNearby : Component, IFrameStep
{
    private const float FadesPerSecond = 5, Pale = 0.4f;

    private readonly Group group = new();

    /// <summary>How near.</summary>
    public float Metres { get; set; } = 6;

    /// <summary>What is left of it otherwise, from 0 to 1.</summary>
    public float Least { get; init; }

    /// <summary>What it belongs to; null for what lies above it.</summary>
    public IInviting? Offer { get; set; }

    void IFrameStep.FrameStep()
    {
        var (wanted, step) = (Brightness, FadesPerSecond * Clock.RealFrameSeconds);
        if (group.Alpha != wanted)
            group.Alpha = Math.Clamp(wanted, group.Alpha - step, group.Alpha + step);
    }

    protected override void Wake()
    {
        Node.Components.Add(group);
        Offer ??= Node.GetAbove<IInviting>();
        group.Alpha = Brightness;
    }

    private float Brightness
    {
        get
        {
            if (!PlayerController.IsInstanceExist || PlayerController.Instance.MainPointToFollow is not { } squad)
                return 1;
            var isNear = Vector3.DistanceSquared(squad.Position with { Y = 0 }, Node.Position with { Y = 0 }) < Metres * Metres;
            return !isNear || Danger.IsNearSquad ? Least : Offer is { IsInviting: false } ? Pale : 1;
        }
    }
}

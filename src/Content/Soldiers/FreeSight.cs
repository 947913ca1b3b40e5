namespace Content;

/// <summary>
/// Once its virtual camera takes over, whatever stands before the squad makes room: nobody wants a bush in the picture of his victory, or of his new vehicle.
/// </summary>
internal sealed class FreeSight : Component, IFrameStep
{
    /// <summary>Metres: flowers may stay, and nobody stands farther from the squad's middle.</summary>
    private const float Low = 0.7f, RoomOfSquad = 1.6f;

    /// <summary>How much wider to each side the picture gets with each metre.</summary>
    private const float Widening = 0.22f;

    /// <summary>Metres from its trunk within which somebody stands under a tree: its crown hides him from every side.</summary>
    private const float MostUnderCrown = 1.3f;

    private const float Seconds = 0.5f;

    /// <summary>In its first frame, a camera that follows somebody is not there yet.</summary>
    private const int FrameToLook = 2;

    private readonly List<(Node Thing, Vector3 Scale)> gone = [];
    private int frames;

    /// <summary>The battle goes on: when its node is switched off, all stands there again.</summary>
    public bool IsBrief { get; init; }

    void IFrameStep.FrameStep()
    {
        if (!App.IsDrawn || !Node.Need<VirtualCamera>().IsOn || ++frames != FrameToLook || Scenes.Find<Land>() is not { } land)
            return;
        if (!IsBrief)
            Scenes.FindAll<Flock>().ForEach(static flock => flock.FlyOff());
        foreach (var thing in land.Standing)
        {
            if (!IsInTheWay(thing))
                continue;
            gone.Add((thing, thing.LocalScale));
            thing.ScaleTo(0, Seconds).SetEase(Ease.InBack).SetClock(TweenClock.Real).LinkTo(thing);
        }
    }

    protected override void Disable()
    {
        if (!IsBrief || !this.Exists())
            return;
        frames = 0;
        foreach (var (thing, scale) in gone)
            thing.ScaleTo(scale, Seconds).SetEase(Ease.OutBack).SetClock(TweenClock.Real).LinkTo(thing);
        gone.Clear();
    }

    private bool IsInTheWay(Node thing)
    {
        if (thing.GetBelow<ModelView>() is not { Model.Bounds: var (low, high) } || high.Y * thing.LocalScale.Y <= Low)
            return false;
        var radius = MathF.Max(high.X - low.X, high.Z - low.Z) / 2 * thing.LocalScale.X;
        return IsBeforeSquad(thing, radius) || IsOverSquad(thing, radius);
    }

    private bool IsBeforeSquad(Node thing, float radius)
    {
        var seen = Node.ToLocalPoint(thing.Position);
        var squad = Node.ToLocalPoint(Node.Parent!.Position).Z;
        return seen.Z > -radius && seen.Z < squad && seen.Z - radius < squad - RoomOfSquad && MathF.Abs(seen.X) - radius < Widening * MathF.Max(seen.Z, 0);
    }

    private static bool IsOverSquad(Node thing, float radius) => PlayerController.Instance.AliveFriendlyCharacters.Exists(
        member => ((member.Position - thing.Position) with { Y = 0 }).Length() < MathF.Min(radius, MostUnderCrown));
}

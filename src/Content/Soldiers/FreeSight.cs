namespace Content;

/// <summary>Once its virtual camera takes over, whatever stands before the squad makes room: nobody wants a bush in the picture of his victory.</summary>
internal sealed class FreeSight : Component, IFrameStep
{
    /// <summary>Metres: flowers may stay, and nobody stands farther from the squad's middle.</summary>
    private const float Low = 0.7f, RoomOfSquad = 1.6f;

    /// <summary>How much wider to each side the picture gets with each metre.</summary>
    private const float Widening = 0.22f;

    /// <summary>Metres from its trunk within which somebody stands under a tree: its crown hides him from every side.</summary>
    private const float MostUnderCrown = 1.3f;

    private const float Seconds = 0.5f;

    private bool isFree;

    void IFrameStep.FrameStep()
    {
        if (isFree || !App.IsDrawn || !Node.Need<VirtualCamera>().IsOn || Scenes.Find<Land>() is not { } land)
            return;
        isFree = true;
        foreach (var flock in Scenes.FindAll<Flock>())
            flock.FlyOff();
        foreach (var thing in land.Standing)
        {
            if (IsInTheWay(thing))
                thing.ScaleTo(0, Seconds).SetEase(Ease.InBack).SetClock(TweenClock.Real).LinkTo(thing);
        }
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

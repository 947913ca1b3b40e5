namespace Content;

/// <summary>Moves without end, by the clock that all share: neighbours keep step, whenever each of them began.</summary>
public sealed class Endless : BaseLoopAnimation, IFrameStep
{
    private readonly float seconds;
    private readonly Action<Node, float> pose;

    /// <param name="seconds">of a round; below 0 it goes backwards</param>
    /// <param name="pose">puts the node where it belongs at a share of the round</param>
    private Endless(float seconds, Action<Node, float> pose) => (this.seconds, this.pose) = (seconds, pose);

    /// <summary>Floats to and fro, mostly up and down, round wherever others put it.</summary>
    public static Endless Bob(float units = 10, float seconds = 1.4f, float phase = 0, Vector3? along = null)
    {
        var (way, last) = ((along ?? Vector3.UnitY) * units, Vector3.Zero);
        return new Endless(seconds, (node, share) =>
        {
            var now = way * MathF.Sin((share + phase) * MathF.Tau);
            node.LocalPosition += now - last;
            last = now;
        });
    }

    /// <summary>Hops a little now and then, to be noticed.</summary>
    public static Endless Nudge() => new(2.4f, static (node, share) =>
        node.LocalScale = new Vector3(1 + 0.16f * MathF.Max(0, MathF.Sin(share * 20)) * MathF.Max(0, 1 - share * 3)));

    /// <summary>Turns slowly, as rays behind a prize do.</summary>
    public static Endless Spin(float secondsPerTurn = 24) => new(secondsPerTurn, static (node, share) => node.LocalAngles = new Vector3(0, 0, share * 360));

    void IFrameStep.FrameStep()
    {
        if (!IsAnimationStopped)
            pose(Node, (float)(Clock.RealSeconds / seconds % 1));
    }

    /// <summary>None: the clock moves it.</summary>
    protected override Tween CreateOneCycleTween() => default;
}

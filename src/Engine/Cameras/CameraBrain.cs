namespace Engine;

/// <summary>
/// Moves the camera on its node to the view that is wished for most. It looks once a frame, so whoever changes several
/// virtual cameras in one go gets one blend.
/// </summary>
public sealed class CameraBrain : Component
{
    private const float DegreesPerShake = 0.18f, ShakesPerSecond = 14;

    /// <summary>Metres.</summary>
    private const float StepsOff = 2.5f;

    private VirtualCamera? leaving;
    private CameraPose start, shown;
    private bool hasShown;
    private float blended;
    private double time;

    /// <summary>How long one view takes to become another. The first view is there at once.</summary>
    public float BlendSeconds { get; set; } = 0.8f;

    /// <summary>
    /// Metres from which on another view is another place. Nobody flies there, past the ends of both skies: it comes nearer from a few steps off.
    /// </summary>
    public float OtherPlace { get; set; } = float.PositiveInfinity;

    /// <summary>Blends and follows also while the game stands still.</summary>
    public bool IgnoresTimeScale { get; set; }

    /// <summary>The virtual camera that was chosen; null while there is none.</summary>
    public VirtualCamera? Active { get; private set; }

    public bool IsBlending { get; private set; }

    /// <summary>Another virtual camera has taken over. The blend to it begins, or it was a cut.</summary>
    public event Action<VirtualCamera>? Changed;

    internal void Step()
    {
        var seconds = IgnoresTimeScale ? Clock.RealFrameSeconds : Clock.FrameSeconds;
        time += seconds;
        var chosen = Cameras.Chosen;
        if (chosen != Active)
            TakeOver(chosen);
        if (Active is null)
            return;
        var wished = Active.Step(seconds);
        Show(IsBlending ? Blend(wished, seconds) : wished);
    }

    protected override void Enable() => Cameras.Add(this);

    protected override void Disable() => Cameras.Remove(this);

    internal override void LeaveWorld() => Cameras.Remove(this);

    private void TakeOver(VirtualCamera? next)
    {
        leaving = IsBlending ? null : Active; // out of the midst of a blend it starts from the view of that moment
        start = shown;
        Active = next;
        IsBlending = hasShown && next is not null && BlendSeconds > 0;
        blended = 0;
        if (next is null)
            return;
        if (Vector3.Distance(shown.Position, next.Node.Position) > OtherPlace)
            Arrive(next.Step(0));
        Changed?.Invoke(next);
    }

    private void Arrive(CameraPose there)
    {
        leaving = null;
        start = there with { Position = there.Position - Vector3.Transform(Vector3.UnitZ, there.Rotation) * StepsOff };
    }

    private CameraPose Blend(CameraPose wished, float seconds)
    {
        blended += seconds;
        if (blended >= BlendSeconds)
        {
            IsBlending = false;
            leaving = null;
            return wished;
        }
        if (leaving.Exists())
            start = leaving.Step(seconds);
        return CameraPose.Mix(start, wished, Ease.InOutQuad.At(blended / BlendSeconds));
    }

    private void Show(CameraPose pose)
    {
        shown = pose;
        hasShown = true;
        var shake = pose.Shake == 0
            ? Quaternion.Identity
            : Turning.FromAngles(new Vector3(Tremble(0), Tremble(1), Tremble(2)) * pose.Shake * DegreesPerShake);
        Node.SetPose(pose.Position, pose.Rotation * shake);
        if (Get<Camera>() is { } camera)
            camera.Lens = pose.Lens;
    }

    /// <summary>From −1 to 1, for one axis.</summary>
    private float Tremble(int axis) => Noise.At((float)(time * ShakesPerSecond % 1e4), axis * 7.3f) * 2 - 1;
}

namespace Content;

/// <summary>A picture that moves by itself for as long as it is on.</summary>
public abstract class Film : Painted, IFrameStep
{
    protected override bool IsMoving => true;

    /// <summary>Seconds since it was switched on, also while the game stands.</summary>
    protected float Time { get; private set; }

    protected override void Enable() => Time = 0;

    void IFrameStep.FrameStep() => Time += Clock.RealFrameSeconds;
}

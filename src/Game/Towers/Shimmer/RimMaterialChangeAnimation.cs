namespace Game;

/// <summary>Lets the bands of a model run, and its edges pulse with light.</summary>
public sealed class RimMaterialChangeAnimation : MaterialChangeAnimation, IFrameStep
{
    public required ModelView renderer;
    public RimAnimationInfo rimAnimationInfo = new();

    private bool isStarted;

    public RimAnimationInfo RimAnimationInfo => rimAnimationInfo;

    /// <summary>Without a pulse the edges have no light of their own.</summary>
    public override void StartAnimation()
    {
        isStarted = true;
        renderer.Look.RimPower = rimAnimationInfo.isChangeRimPower ? rimAnimationInfo.rimPowerRange.minValue : 0;
        if (!rimAnimationInfo.isChangeRimPower)
            return;
        var (range, pulse) = (rimAnimationInfo.rimPowerRange, rimAnimationInfo.changeRimPowerAnimationInfo);
        pulse.Setup(
            Tweens.Value(renderer, range.minValue, range.maxValue, pulse.Duration, static (renderer, power) => renderer.Look.RimPower = power), (object)this)
            .SetLoops(Tweens.Endless).LinkTo(Node);
    }

    public override void StopAnimation()
    {
        Tweens.Kill(this);
        isStarted = false;
    }

    public void Restart()
    {
        StopAnimation();
        StartAnimation();
    }

    void IFrameStep.FrameStep()
    {
        if (isStarted)
            renderer.Look.Shift += rimAnimationInfo.changeUVSpeed * Clock.FrameSeconds;
    }
}

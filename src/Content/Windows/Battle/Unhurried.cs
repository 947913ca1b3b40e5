namespace Content;

/// <summary>Nobody is asked to start a wave while arrows show him what to fetch or to build before it.</summary>
internal sealed class Unhurried(TapHand hand) : Component, IFrameStep
{
    void IFrameStep.FrameStep()
    {
        foreach (var part in hand.Children)
            part.IsOn = !MarkersManager.Instance.IsPointing && !Beckoning.IsAnySeen;
    }
}

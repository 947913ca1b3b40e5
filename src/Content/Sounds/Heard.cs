namespace Content;

/// <summary>Lets what an animation shows and hides be heard as it comes and goes.</summary>
internal sealed class Heard(BaseAnimation animation) : Component, IFrameStep
{
    private bool wasShown;

    public Sound? Coming { get; init; }

    public Sound? Going { get; init; }

    void IFrameStep.FrameStep()
    {
        if (animation.IsShow == wasShown)
            return;
        wasShown = animation.IsShow;
        (wasShown ? Coming : Going)?.Play();
    }
}

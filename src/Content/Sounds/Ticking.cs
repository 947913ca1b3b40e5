namespace Content;

/// <summary>Ticks whenever a countdown shows another number.</summary>
internal sealed class Ticking(Label countdown) : Component, IFrameStep
{
    private string last = "";

    protected override void Enable() => last = countdown.Text;

    void IFrameStep.FrameStep()
    {
        if (countdown.Text == last)
            return;
        last = countdown.Text;
        MomentSounds.LastSeconds.Play();
    }
}

namespace Content;

/// <summary>Moves the opening of a package on by the keys that press green buttons, while there is none.</summary>
internal sealed class TapByKey(OpenPackageWindow window) : Component, IFrameStep
{
    void IFrameStep.FrameStep()
    {
        if (Pointers.Work && !window.claimButton.IsShow && (Keys.WasPressed(Key.Space) || Keys.WasPressed(Key.Enter)))
            window.GoOn();
    }
}

namespace Content;

/// <summary>Opens and closes the developers' windows: F1 for the running scene, F2 for the whole game.</summary>
public sealed class DeveloperKeys : Component, IFrameStep
{
    void IFrameStep.FrameStep()
    {
        if (Keys.WasPressed(Key.F1))
            Switch(WindowType.Debug);
        if (Keys.WasPressed(Key.F2))
            Switch(WindowType.TabsDebug);
    }

    private static void Switch(WindowType type)
    {
        var windows = WindowManager.Instance;
        if (windows.IsWindowActive(type))
            windows.Hide(type);
        else
            windows.ShowWindow(type);
    }
}

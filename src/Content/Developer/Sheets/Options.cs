/*
 * Makes toggles that write a static setting as soon as they are switched, and keys for the log and
 * for a new player. Both keys are declared before they are assigned, because their actions capture
 * the variable and read it only at the press, when it is set and the key stands in a window.
 */
namespace Content;

/// <summary>Controls that several windows for developers share.</summary>
internal static class Options
{
    public static Toggle Advertisements() =>
        Sheet.Switch("Advertisements", PlexaController.IsAdsEnabledInDebug, static isOn => PlexaController.IsAdsEnabledInDebug = isOn);

    public static Toggle PicturesASecond() => Sheet.Switch("Pictures a second", FpsDisplay.IsNeedShowFps, static isOn => FpsDisplay.IsNeedShowFps = isOn);

    public static Toggle NoWindows() => Sheet.Switch("Hide windows", WindowManager.IsNeedDisableUi, static isOn => WindowManager.IsNeedDisableUi = isOn);

    /// <summary>
    /// The setting is written before changed is called, so the callback already reads the new
    /// value.
    /// </summary>
    public static Toggle RemoteValues(Action? changed = null) => Sheet.Switch("Remote values", PlexaController.IsFromPlexa, isOn =>
    {
        PlexaController.IsFromPlexa = isOn;
        changed?.Invoke();
    });

    /// <summary>Opens what was logged, over its own window.</summary>
    public static Button Log()
    {
        Button key = null!;
        key = Sheet.Key("Log", () => key.Node.GetAbove<BaseWindow>()!.Node.Children.Add(new ConsoleScreen()));
        return key;
    }

    /// <summary>A new player. Only a second press means it.</summary>
    public static Button NewPlayer()
    {
        // Belongs to this one key, so a key built anew asks again.
        var isSure = false;
        Button key = null!;
        key = Sheet.Key("Delete the save and restart", () =>
        {
            if (isSure)
                BaseDebugWindow.ResetPrefs();
            isSure = true;
            key.Node.GetBelow<Label>()!.Text = "All is lost then. Press again to delete it";
        });
        return key;
    }
}

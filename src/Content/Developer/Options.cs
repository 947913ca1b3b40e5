/*
 * Makes toggles and keys for the rows of developers' windows. A toggle reads its static setting
 * once, when it is built, and from then on writes each change back through the delegate given to
 * Switch; Key joins a caption to an action. Each call makes new controls, so windows share the
 * settings but not the nodes.
 */
namespace Content;

/// <summary>Controls that several windows for developers share. Each shows how things stand, and changes them at once.</summary>
internal static class Options
{
    public static Toggle Advertisements() =>
        Switch("Advertisements", PlexaController.IsAdsEnabledInDebug, static isOn => PlexaController.IsAdsEnabledInDebug = isOn);

    public static Toggle PicturesASecond() => Switch("Pictures a second", FpsDisplay.IsNeedShowFps, static isOn => FpsDisplay.IsNeedShowFps = isOn);

    public static Toggle NoWindows() => Switch("Hide windows", WindowManager.IsNeedDisableUi, static isOn => WindowManager.IsNeedDisableUi = isOn);

    /// <param name="place">over which it opens</param>
    public static Button Console(Node place) => Key("Log", () => ConsoleSheet.Template.Create(place));

    /// <summary>A key for each currency.</summary>
    public static Row Riches()
    {
        return Sheet.Line(Gift(CurrencyType.Money, 1000), Gift(CurrencyType.Gold, 100), Gift(CurrencyType.Steel, 100), Gift(CurrencyType.RewardTicket, 1));

        static Button Gift(CurrencyType currency, int amount)
        {
            var key = Sheet.Key($"+{amount} {currency}");
            // The component finds the Button on this node by itself and pays out at each press, so
            // the key is given no Action.
            key.Components.Add(new AddCurrencyDebugButton { currencyType = currency, amount = amount });
            return key;
        }
    }

    public static Button NewPlayer() => Key("Delete the save and restart", BaseDebugWindow.ResetPrefs);

    public static Button Key(string caption, Action action)
    {
        var key = Sheet.Key(caption);
        key.Action = action;
        return key;
    }

    private static Toggle Switch(string caption, bool isOn, Action<bool> write)
    {
        // The state goes in before the handler is joined, so building the toggle writes nothing
        // back.
        var toggle = new Toggle(caption, isOn);
        toggle.Changed += write;
        return toggle;
    }
}

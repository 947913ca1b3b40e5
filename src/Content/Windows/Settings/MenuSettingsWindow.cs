namespace Content;

/// <summary>The player's settings, in the menu.</summary>
public sealed class MenuSettingsWindow : SettingsWindow
{
    public static new readonly Template<MenuSettingsWindow> Window =
        WindowTemplate.Of<MenuSettingsWindow>(WindowType.MenuSettingsWindow, static () => new MenuSettingsWindow().Build("Settings"));

    private MenuSettingsWindow() { }

    protected override void AddWaysOn(NodeList list) => AddKeys(list,
        PlexaController.IsNeedShowGdpr ? new TextButton("Privacy", Panels.Blue, size: KeySize) { Action = PlexaController.RevokeGdprConsent } : null);
}

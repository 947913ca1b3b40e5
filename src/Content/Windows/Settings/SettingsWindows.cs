namespace Content;

/// <summary>The player's choices. In a battle he can also go home.</summary>
public static class SettingsWindows
{
    private const float Gap = 14, VersionHeight = 50, LastRow = 150;

    public static readonly Template<SettingsWindow> InBattle = WindowTemplate.Of<SettingsWindow>(WindowType.GameSettingsWindow, static () =>
    {
        var home = Key("Home", Panels.Orange);
        var (frame, version, support) = Build(home,
            SettingsRow.Sound(), SettingsRow.Music(), SettingsRow.Vibration(), SettingsRow.Quality(), SettingsRow.Frames(), SettingsRow.Language());
        return PopUp(new SettingsWindow
        {
            backgroundRectTransform = frame.Rect, homeButtonOffset = LastRow, versionText = version,
            closeButton = frame.Close!.Node.Need<CustomButton>(), homeButton = home.Node.Need<CustomButton>(), supportButton = support,
        }, frame);
    });

    public static readonly Template<MenuSettingsWindow> InMenu = WindowTemplate.Of<MenuSettingsWindow>(WindowType.MenuSettingsWindow, static () =>
    {
        var consent = Key("Privacy", Panels.Blue);
        consent.Components.Add(new GdprSettingsButton());
        var (frame, version, support) = Build(consent,
            SettingsRow.Sound(), SettingsRow.Music(), SettingsRow.Vibration(), SettingsRow.Quality(), SettingsRow.Frames(), SettingsRow.Language());
        frame.Rect.Height += LastRow;
        frame.Rect.Y = -LastRow / 2; // in the middle of the screen without that row
        return PopUp(new MenuSettingsWindow
        {
            backgroundRectTransform = frame.Rect, otherButtonsOffset = LastRow, versionText = version,
            closeButton = frame.Close!.Node.Need<CustomButton>(), withDrawConsentButton = consent.Node.Need<CustomButton>(), supportButton = support,
        }, frame);
    });

    private static (WindowFrame Frame, Label Version, CustomButton Support) Build(TextButton key, params ReadOnlySpan<SettingsRow> rows)
    {
        var support = Key("Support", Panels.Blue);
        support.Components.Add(new SupportButton());
        var version = new Label("", Lettering.Small) { Rect = new Rect(Length.Full, VersionHeight) { At = Spot.Bottom, Y = -14 } };
        var list = new Column { Gap = Gap, Align = Spot.Top, Rect = new Rect() };
        foreach (var row in rows)
            list.Children.Add(row);
        var frame = new WindowFrame("Settings", 170 + rows.Length * (SettingsRow.Height + Gap) + VersionHeight)
        {
            Children =
            {
                list, version,
                new Row { Gap = Space.Gutter, Rect = new Rect(Length.Full, 120) { At = Spot.Bottom, Y = VersionHeight }, Children = { key, support } },
            },
        };
        frame.Close!.Components.Add(new CustomButton());
        return (frame, version, support.Node.Need<CustomButton>());
    }

    private static TextButton Key(string caption, PanelStyle style) =>
        new(caption, style, size: 46) { Rect = new Rect(400, 116), Components = { new CustomButton() } };

    /// <summary>A press beside it closes it, too. Both windows say the same, so their texts are there once.</summary>
    private static PopUp PopUp(SettingsWindow window, WindowFrame frame)
    {
        foreach (var label in frame.Node.GetAllBelow<Label>(alsoInactive: true))
        {
            if (label.Text.Any(char.IsLetter))
                label.Components.Add(new LocalizationItemRichText { key = LocalizationItemRichText.KeyOf("Settings", label.Text) });
        }
        var popUp = new PopUp(window, frame);
        popUp.Outside.Action = frame.Close!.Button.Click;
        return popUp;
    }
}

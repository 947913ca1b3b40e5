namespace Game;

/// <summary>
/// Translates the label on its node when it wakes. Its key is made of the template's name and the authored text: "Sound on" in a
/// template called SettingsWindow is settingswindow_soundon. A text without a translation stays as it was authored.
/// </summary>
public sealed class LocalizationItemRichText : Component
{
    /// <summary>Made of the template's name and the text, unless set.</summary>
    public string? key;

    protected override void Wake()
    {
        var label = Node.Need<Label>();
        var wanted = key ?? KeyOf(label);
        var text = PlexaController.GetLocalizedString(wanted);
        if (text.Length > 0 && text != wanted)
            label.Text = text;
    }

    /// <summary>Only letters and digits count, of any script.</summary>
    public static string KeyOf(Label label)
    {
        var window = label.Node;
        while (window.Template is null && window.Parent is { } above)
            window = above;
        return $"{window.Name}_{string.Concat(label.Text.Where(char.IsLetterOrDigit))}".ToLowerInvariant();
    }
}

namespace Player;

/// <summary>Only what the screen shows counts.</summary>
internal static class Eyes
{
    /// <summary>A key that is still growing is not there yet.</summary>
    private const float FullSize = 0.9f;

    private static readonly Dictionary<QanLanguage, HashSet<(string English, string Text)>> captions = [];

    public static bool See(Vector3 place) => Cameras.Main?.ToView(place) is { X: >= 0 and <= 1, Y: >= 0 and <= 1, Z: > 0 };

    /// <summary>Where to press the first of these keys that can be pressed now.</summary>
    /// <param name="captions">in English, whatever the game's language is</param>
    public static Vector2? FindKey(params ReadOnlySpan<string> captions)
    {
        if (!Pointers.Work)
            return null;
        var labels = Scenes.FindAll<Label>();
        foreach (var caption in captions)
        {
            foreach (var label in labels)
            {
                if (Says(label, caption) && label.Node.WorldScale.X >= FullSize && label.Node.GetAbove<Button>() is { } key && FindMiddle(key) is { } point)
                    return point;
            }
        }
        return null;
    }

    /// <summary>Where to press the first key that an advertisement pays for.</summary>
    public static Vector2? FindOffer()
    {
        if (!Pointers.Work)
            return null;
        foreach (var film in Scenes.FindAll<AdvertisementIcon>())
        {
            if (film.Node.GetAbove<Button>() is { } key && (IsInWorld(key) || key.Node.WorldScale.X >= FullSize) && FindMiddle(key) is { } point)
                return point;
        }
        return null;
    }

    /// <summary>Null while something lies over it, or it does not work.</summary>
    public static Vector2? FindMiddle(Button key)
    {
        if (!key.Works)
            return null;
        var middle = key.Node.Rect.PointAt(Spot.Centre);
        var point = IsInWorld(key) ? Cameras.Main!.ToCanvas(middle) : new Vector2(middle.X, middle.Y);
        return Canvases.IsOpen(point, key.Node) ? point : null;
    }

    /// <summary>On a sign there, whose measures are metres.</summary>
    private static bool IsInWorld(Button key) => key.Node.GetAbove<WorldPanel>() is not null;

    private static bool Says(Label label, string caption)
    {
        if (label.Text == caption || QanApp.ApplicationLanguage == QanLanguage.English)
            return label.Text == caption;
        if (!captions.TryGetValue(QanApp.ApplicationLanguage, out var known))
        {
            var texts = Texts.Table.editorLanguages.Values;
            captions[QanApp.ApplicationLanguage] = known = [.. texts.Select(static text => (text[QanLanguage.English], text[QanApp.ApplicationLanguage]))];
        }
        return known.Contains((caption, label.Text));
    }
}

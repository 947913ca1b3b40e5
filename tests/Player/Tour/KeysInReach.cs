namespace Player;

/// <summary>Which keys could be pressed at a moment, and where: whoever drags the window to another shape wants to find them again.</summary>
internal sealed class KeysInReach
{
    /// <summary>Canvas units by which a key that beckons may have moved.</summary>
    private const float Beckons = 30;

    private readonly List<(Button Key, Vector2 Place)> keys = [];

    public KeysInReach()
    {
        foreach (var key in Scenes.FindAll<Button>())
        {
            if (key.Node.GetAbove<WorldPanel>() is null && !IsBackground(key) && Eyes.FindMiddle(key) is { } place)
                keys.Add((key, place));
        }
    }

    /// <summary>The first that nobody can press any longer, though the screen still has it. Lists may have to be scrolled for one.</summary>
    public string? FindLost() => Find(static key => key.Node.GetAbove<Scroll>() is null && Eyes.FindMiddle(key) is null ? "is out of reach" : null);

    /// <summary>The first that lies elsewhere now, although the window has its old shape.</summary>
    public string? FindMoved()
    {
        foreach (var (key, place) in keys)
        {
            if (!IsThere(key))
                continue;
            if (Eyes.FindMiddle(key) is not { } now)
                return $"{Name(key)} is out of reach after the window was dragged";
            if (Vector2.Distance(now, place) > Beckons)
                return $"{Name(key)} lies at {now:0} instead of {place:0} after the window was dragged";
        }
        return null;
    }

    private string? Find(Func<Button, string?> findFault)
    {
        foreach (var (key, _) in keys)
        {
            if (IsThere(key) && findFault(key) is { } fault)
                return $"{Name(key)} {fault}";
        }
        return null;
    }

    private static bool IsThere(Button key) => key.Exists() && key.Node.IsActive && key.Works;

    /// <summary>What lies behind a window closes it.</summary>
    private static bool IsBackground(Button key) => key.Rect.Size.Y >= View.CanvasSize.Y / 2;

    private static string Name(Button key)
    {
        var label = key.Node.GetAllBelow<Label>().FirstOrDefault(static label => label.Text.Length > 0);
        return label is null ? $"the key {key.Node.Parent?.Name}/{key.Node.Name}" : $"the key \"{label.Text}\"";
    }
}

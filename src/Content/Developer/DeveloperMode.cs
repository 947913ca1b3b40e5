namespace Content;

/// <summary>Whether the game was started for those who make it. Else nothing in this folder can be reached.</summary>
public static class DeveloperMode
{
    static DeveloperMode() => App.AtReset(static () => IsOn = false);

    public static bool IsOn { get; set; }
}

namespace Player;

/// <summary>Where to press next; null as long as it cannot be pressed.</summary>
internal delegate Vector2? Press();

/// <summary>A screen, and the presses that lead to it from the part of the menu that was seen last.</summary>
internal sealed record Stop(string Name, Func<bool> IsThere, params Press[] Presses)
{
    /// <summary>The presses that lead out of it. None for a place where the next way begins.</summary>
    public Press[] Back { get; init; } = [To.Cross];

    /// <summary>Whose game begins with this screen; null for one that goes on.</summary>
    public Action? Guest { get; init; }

    /// <summary>The game was closed before it, and is started again.</summary>
    public bool IsAfterRestart { get; init; }

    /// <summary>It comes at the end of a battle, which somebody fights, or only looks at.</summary>
    public bool IsFoughtFor { get; init; }
    public bool IsWaitedFor { get; init; }

    /// <summary>Seconds until everything on it has come to rest.</summary>
    public float Settles { get; init; } = 1.2f;
}

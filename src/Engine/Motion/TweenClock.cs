namespace Engine;

/// <summary>Whose time a tween runs on.</summary>
public enum TweenClock
{
    /// <summary>Stands still at a time scale of 0.</summary>
    Game,

    /// <summary>Ignores the time scale.</summary>
    Real,

    /// <summary>Ignores slow motion, but stands still at a time scale of 0.</summary>
    Unpaused,

    /// <summary>Moves before each physics step, so that bodies are pushed along evenly.</summary>
    Physics,
}

namespace Game;

/// <summary>Has its own answer to web traps.</summary>
public interface IWebTrapActivatable
{
    bool ShouldIgnoreWebTrap { get; }

    /// <summary>One has closed around it.</summary>
    void WebTrapActivated();
}

namespace Game;

/// <summary>What can be opened once in a level, and is found open by whoever goes on there.</summary>
public interface IStaysOpen
{
    bool IsOpened { get; }

    /// <summary>As if it had happened long ago.</summary>
    void OpenAtOnce();
}

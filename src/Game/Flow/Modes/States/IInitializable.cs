namespace Game;

/// <summary>A game mode as the menu knows it.</summary>
public interface IInitializable : IDisposable
{
    /// <summary>The player chose this mode.</summary>
    event Action<ModeType>? OnModeSelected;

    void Initialize();
}

namespace Content;

/// <summary>A game mode as the menu knows it.</summary>
public interface IInitializable : IDisposable
{
    void Initialize();
}

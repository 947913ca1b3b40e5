namespace Engine;

/// <summary>A component that hears that the game is being closed, before anything is taken apart.</summary>
public interface IQuitting
{
    void Quitting();
}

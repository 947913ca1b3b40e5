namespace Content;

/// <summary>A mode with a card of its own.</summary>
public interface IDisplayable
{
    void Display(ModesWindow modesWindow);
}

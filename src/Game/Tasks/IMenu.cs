namespace Game;

/// <summary>What tasks ask of the menu, to lead the player to where they are done.</summary>
public interface IMenu
{
    void GoTo(MenuPartType part);

    /// <summary>The choice of game modes.</summary>
    void OpenModes();
}

namespace Game;

/// <summary>Runs the menu and its parts.</summary>
public partial class MainMenuManager : Singleton<MainMenuManager>
{
    public List<MenuPartController> menuPartControllers = [];

    /// <summary>The first that is one; null if there is none.</summary>
    public T? GetMenuPartController<T>() where T : MenuPartController => menuPartControllers.OfType<T>().FirstOrDefault();
}

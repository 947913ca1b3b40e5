namespace Content;

public sealed class MainMenuUniversalWindowInfo : BaseWindowInfo
{
    /// <summary>In the order of the bar.</summary>
    public List<MenuPartType> buttonTypes = [];

    /// <summary>Open from the beginning.</summary>
    public MenuPartType selectedButtonType;

    /// <summary>Those of them that nobody can open yet.</summary>
    public List<MenuPartType> comingTypes = [];
}

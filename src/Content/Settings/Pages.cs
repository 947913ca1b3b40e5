namespace Content;

/// <summary>Https addresses on the web. While one is empty, nothing in the game asks for it or leads to it.</summary>
public static class Pages
{
    /// <summary>Where players rate the game. With it, they are asked to after the first win.</summary>
    public const string Store = "";

    /// <summary>Where they find help, from the settings.</summary>
    public const string Support = "";
}

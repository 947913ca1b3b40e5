namespace Gallery;

/// <summary>One piece of content that can be looked at alone.</summary>
internal sealed record Exhibit(string Kind, string Name, Func<IEnumerable<Node>> Build)
{
    public SceneRecipe Scene { get; init; } = new(Name, -1, Build);

    /// <summary>Null for what can only be seen.</summary>
    public Sound? Sound { get; init; }

    /// <summary>Seconds after which a picture shows it best.</summary>
    public float BestMoment { get; init; } = 1;

    /// <summary>Two letters; null for the system's own.</summary>
    public string? Language { get; init; }

    /// <summary>It needs the whole upright picture, not just the middle of it.</summary>
    public bool IsTall => Kind is "window" or "trial" or "scene" or "land";

    /// <summary>In a window that is open already.</summary>
    public void Start(AppOptions options)
    {
        Device.Language = Language ?? Device.Language;
        App.Start(options, Scene);
        FontManager.Initialize();
    }
}

namespace Engine;

/// <summary>A scene on its way. Never done inside the call that asked for it.</summary>
public sealed class SceneLoad(SceneRecipe recipe, bool onTop)
{
    internal SceneRecipe Recipe { get; } = recipe;
    internal bool IsOnTop { get; } = onTop;

    /// <summary>Null until it is done, and if it has failed.</summary>
    public Scene? Scene { get; internal set; }

    /// <summary>Why a scene could not join the others.</summary>
    public string? Failure { get; internal set; }

    public bool IsDone => Scene is not null || Failure is not null;
}

namespace Engine;

/// <summary>The loaded scenes, in the order of loading.</summary>
public static class Scenes
{
    private static readonly List<Scene> loaded = [];
    private static readonly List<SceneLoad> coming = [], finishing = [];

    public static IReadOnlyList<Scene> Loaded => loaded;

    /// <summary>New nodes without a parent join this one.</summary>
    public static Scene Active { get; set; } = new("Kept", -1);

    /// <summary>What survives a single load hangs here and belongs to no other scene.</summary>
    public static Scene Kept { get; private set; } = Active;

    public static void Keep(Node root) => root.Hang(null, Kept);

    /// <summary>In a later frame all other scenes go, and this one wakes.</summary>
    public static SceneLoad Load(SceneRecipe recipe) => Ask(new SceneLoad(recipe, onTop: false));

    /// <summary>In a later frame this scene joins the others.</summary>
    public static SceneLoad LoadOnTop(SceneRecipe recipe) => Ask(new SceneLoad(recipe, onTop: true));

    public static SceneLoad Load(string name) => Load(Assets.Get<SceneRecipe>(name));

    public static SceneLoad LoadOnTop(string name) => LoadOnTop(Assets.Get<SceneRecipe>(name));

    public static SceneLoad Load(int index) => Load(AtIndex(index));

    public static SceneLoad LoadOnTop(int index) => LoadOnTop(AtIndex(index));

    /// <summary>The first active one in all loaded scenes, kept nodes last.</summary>
    public static T? Find<T>() where T : class
    {
        foreach (var scene in loaded)
        {
            if (Find<T>(scene) is { } found)
                return found;
        }
        return Find<T>(Kept);
    }

    public static T? Find<T>(Scene scene) where T : class
    {
        foreach (var root in scene.Roots.AsSpan())
        {
            if (root.IsOn && root.GetBelow<T>() is { } found)
                return found;
        }
        return null;
    }

    /// <summary>All active ones, scene by scene, parents first.</summary>
    public static List<T> FindAll<T>() where T : class
    {
        var found = new List<T>();
        foreach (var scene in loaded.Append(Kept))
        {
            foreach (var root in scene.Roots.AsSpan())
            {
                if (root.IsOn)
                    root.GetAllBelow(found);
            }
        }
        return found;
    }

    /// <summary>The old scene's last steps come before the new one's first.</summary>
    internal static void FinishLoads()
    {
        if (coming.Count == 0)
            return;
        finishing.AddRange(coming);
        coming.Clear();
        foreach (var load in finishing)
        {
            try
            {
                Finish(load);
            }
            catch (Exception error) when (load.IsOnTop) // without any scene there is no game
            {
                Log.Error($"The scene {load.Recipe.Name} cannot be loaded.", error);
                load.Failure = error.GetBaseException().Message;
            }
        }
        finishing.Clear();
    }

    internal static void Clear()
    {
        Unload(Kept);
        UnloadAll();
        coming.Clear();
        Kept = Active = new Scene("Kept", -1);
    }

    private static void Finish(SceneLoad load)
    {
        if (!load.IsOnTop)
            UnloadAll();
        var scene = load.Recipe.Build();
        loaded.Add(scene);
        if (!load.IsOnTop)
            Active = scene;
        Node.BringToLife(scene.Roots.AsSpan());
        load.Scene = scene;
        if (!load.IsOnTop)
            GC.Collect();
    }

    private static void UnloadAll()
    {
        foreach (var scene in loaded)
            Unload(scene);
        Pool.Clear();
        Graveyard.Bury();
        loaded.Clear();
    }

    private static void Unload(Scene scene)
    {
        while (scene.Roots.Count > 0)
            scene.Roots[^1].Destroy();
    }

    private static SceneLoad Ask(SceneLoad load)
    {
        coming.Add(load);
        return load;
    }

    private static SceneRecipe AtIndex(int index) =>
        Assets.All<SceneRecipe>().FirstOrDefault(recipe => recipe.Index == index)
        ?? throw new InvalidOperationException($"No scene has the index {index}.");
}

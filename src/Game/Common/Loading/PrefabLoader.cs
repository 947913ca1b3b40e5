namespace Game;

/// <summary>Finds templates and other content by the paths in level lists and windows.</summary>
public static class PrefabLoader
{
    public const string CHUNK_PRE_PATH = "Assets/Resources/", PREFAB_EXTENSION = ".template";

    /// <summary>Null when nothing has this path, as in <c>LoadObject&lt;ITemplate&lt;Level&gt;&gt;("Assets/Resources/Levels/Meadow01.template")</c></summary>
    public static T? LoadObject<T>(string path) where T : class, IAsset
    {
        var name = path.Replace(CHUNK_PRE_PATH, "").Replace(PREFAB_EXTENSION, "");
        return Assets.Find<T>(name) ?? (T?)Assets.Find<IAsset>(name);
    }
}

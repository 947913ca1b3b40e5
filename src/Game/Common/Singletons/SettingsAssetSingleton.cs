namespace Game;

/// <summary>Settings that exist once: an asset of the default list, or the one called like its type.</summary>
public abstract class SettingsAssetSingleton<T> : IAsset where T : SettingsAssetSingleton<T>
{
    private static T? instance;

    public string Name => typeof(T).Name;

    /// <summary>Null while no content provides it.</summary>
    public static T Instance => instance ??= FindInstance()!;

    private static T? FindInstance()
    {
        var listed = typeof(T) == typeof(SingletonDefaultObjects) ? null : SingletonDefaultObjects.GetSettingsAsset<T>();
        return listed ?? Assets.Find<T>(typeof(T).Name);
    }
}

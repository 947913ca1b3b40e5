namespace Game;

/// <summary>What managers are made from when no scene holds them, and the settings that exist once.</summary>
public sealed class SingletonDefaultObjects : SettingsAssetSingleton<SingletonDefaultObjects>
{
    public List<DefaultObjectInfo> objects = [];
    public List<IAsset> settingsAssets = [];

    public static ITemplate<T>? GetObject<T>(out bool isNeedAddOnDontDestroy) where T : class
    {
        isNeedAddOnDontDestroy = false;
        foreach (var info in Instance?.objects ?? [])
        {
            if (info.componentTemplate is not ITemplate<T> template)
                continue;
            isNeedAddOnDontDestroy = info.isNeedAddOnDontDestroy;
            return template;
        }
        return null;
    }

    public static T? GetSettingsAsset<T>() where T : class => Instance?.settingsAssets.OfType<T>().FirstOrDefault();
}

using System.Reflection;

namespace Engine;

/// <summary>
/// The registry of content. Whatever stands in a public static readonly field of a content assembly and is an <see cref="IAsset"/>,
/// or holds several, is in it.
/// </summary>
public static class Assets
{
    private static readonly List<IAsset> all = [];
    private static readonly Dictionary<(Type Kind, string Name), IAsset> exact = [], found = [];

    public static void AddFrom(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            if (type.ContainsGenericParameters)
                continue;
            foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Static))
            {
                if (!field.IsInitOnly)
                    continue;
                if (typeof(IAsset).IsAssignableFrom(field.FieldType))
                    Add((IAsset)field.GetValue(null)!);
                else if (typeof(IEnumerable<IAsset>).IsAssignableFrom(field.FieldType))
                    AddAll((IEnumerable<IAsset>)field.GetValue(null)!);
            }
        }
    }

    private static void AddAll(IEnumerable<IAsset> assets)
    {
        foreach (var asset in assets)
            Add(asset);
    }

    public static void Add(IAsset asset)
    {
        if (!exact.TryAdd((asset.GetType(), asset.Name), asset))
        {
            if (exact[(asset.GetType(), asset.Name)].Equals(asset))
                return;
            throw new InvalidOperationException($"Two pieces of content of the kind {asset.GetType().Name} are called {asset.Name}.");
        }
        all.Add(asset);
        found.Clear();
    }

    public static IEnumerable<T> All<T>() where T : class, IAsset => all.OfType<T>();

    public static T? Find<T>(string name) where T : class, IAsset
    {
        if (found.TryGetValue((typeof(T), name), out var known))
            return (T)known;
        if (All<T>().FirstOrDefault(asset => asset.Name == name) is not { } first)
            return null;
        found[(typeof(T), name)] = first;
        return first;
    }

    /// <summary>Says what is missing when there is none.</summary>
    public static T Get<T>(string name) where T : class, IAsset =>
        Find<T>(name) ?? throw new InvalidOperationException($"There is no {typeof(T).Name} called {name}.");
}

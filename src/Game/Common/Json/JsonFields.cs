using System.Reflection;

namespace Game;

/// <summary>The members that a record has in JSON: its public fields, those of its base class first.</summary>
internal static class JsonFields
{
    private static readonly Dictionary<Type, KeyValuePair<string, FieldInfo>[]> known = [];

    public static KeyValuePair<string, FieldInfo>[] Of(Type type)
    {
        lock (known)
        {
            if (!known.TryGetValue(type, out var fields))
                known[type] = fields = Find(type).ToArray();
            return fields;
        }
    }

    public static FieldInfo? Find(KeyValuePair<string, FieldInfo>[] fields, string name)
    {
        foreach (var field in fields)
        {
            if (field.Key == name)
                return field.Value;
        }
        return null;
    }

    private static IEnumerable<KeyValuePair<string, FieldInfo>> Find(Type type)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
        var inherited = type.BaseType is { } above && above != typeof(object) ? Find(above) : [];
        var isVector = type.Namespace == typeof(Vector3).Namespace; // whose fields are X, Y, Z, while records say x, y, z
        return inherited.Concat(type.GetFields(Own).Select(field => KeyValuePair.Create(isVector ? field.Name.ToLowerInvariant() : field.Name, field)));
    }
}

using System.Reflection;

namespace Game;

/// <summary>A text that holds a record.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PlexaJsonAttribute(Type classType) : Attribute
{
    public Type ClassType { get; } = classType;

    /// <summary>Null for a field that holds none.</summary>
    public static Type? Of(FieldInfo field) => field.GetCustomAttribute<PlexaJsonAttribute>()?.ClassType;
}

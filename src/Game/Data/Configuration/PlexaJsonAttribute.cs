namespace Game;

/// <summary>A text that holds a record.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PlexaJsonAttribute(Type classType) : Attribute
{
    public Type ClassType { get; } = classType;
}

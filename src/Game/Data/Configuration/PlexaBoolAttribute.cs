namespace Game;

/// <summary>A number that is a flag.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PlexaBoolAttribute : Attribute;

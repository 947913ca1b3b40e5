namespace Engine;

/// <summary>One sound that is being heard.</summary>
internal sealed class Voice;

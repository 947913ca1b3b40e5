namespace Game;

/// <summary>A text among the content, found by its path.</summary>
public sealed record TextAsset(string Name, string Text) : IAsset;

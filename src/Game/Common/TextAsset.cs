namespace Game;

/// <summary>A text among the content, found by its path. It may be made only when it is read.</summary>
public sealed class TextAsset(string name, Func<string> text) : IAsset
{
    public TextAsset(string name, string text) : this(name, () => text) { }

    public string Name { get; } = name;
    public string Text => text();
}

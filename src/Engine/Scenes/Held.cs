namespace Engine;

/// <summary>
/// A reference to a node or component that ends with its present life: a pooled one reads as absent once it went back,
/// however often it is used again.
/// </summary>
public readonly struct Held<T> where T : class
{
    private readonly T? thing;
    private readonly Node? node;
    private readonly int life;

    public Held(T? thing)
    {
        this.thing = thing;
        node = thing as Node ?? (thing as Component)?.Node;
        life = node?.Life ?? 0;
    }

    public T? Value => thing.Exists() && (node is null || node.Life == life) ? thing : null;

    public static implicit operator Held<T>(T? thing) => new(thing);
}

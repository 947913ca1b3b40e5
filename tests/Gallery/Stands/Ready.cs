namespace Gallery;

/// <summary>Lets a unit live that no level has made.</summary>
internal sealed class Ready(BaseUnit unit) : Component
{
    /// <summary>A copy of a template that stands and breathes.</summary>
    public static Node Build(ITemplate template)
    {
        var node = template.Build();
        if (node.Get<BaseCharacter>() is { } unit)
            node.Components.Add(new Ready(unit));
        if (node.Get<LevelPreview>() is not null)
            Diorama.Prepare(node.Name).Wait();
        return node;
    }

    protected override void Start() => unit.Initialize();
}

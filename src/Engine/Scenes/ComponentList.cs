using System.Collections;

namespace Engine;

/// <summary>What a node can do, in the order in which it was given.</summary>
public sealed class ComponentList(Node owner) : IEnumerable<Component>
{
    private readonly List<Component> components = [];

    public int Count => components.Count;
    public Component this[int index] => components[index];

    /// <summary>On a living node the component wakes at once.</summary>
    public void Add(Component component)
    {
        component.Join(owner);
        components.Add(component);
        owner.ForgetAnswers();
        if (owner.IsActive)
            component.ComeToLife();
    }

    /// <summary>One after the other.</summary>
    public void Add(params ReadOnlySpan<Component> added)
    {
        foreach (var component in added)
            Add(component);
    }

    public List<Component>.Enumerator GetEnumerator() => components.GetEnumerator();
    IEnumerator<Component> IEnumerable<Component>.GetEnumerator() => components.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => components.GetEnumerator();

    internal void Take(Component component)
    {
        components.Remove(component);
        owner.ForgetAnswers();
    }
}

namespace Engine;

/// <summary>On, off and gone.</summary>
public sealed partial class Node
{
    private static readonly Stack<List<Component>> spareLists = new();

    /// <summary>Its own switch. Everything that fills in a switched-off node works.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            isOn = value;
            Parent?.ChildrenChanged();
            RefreshLife();
        }
    }
    private bool isOn = true;

    /// <summary>In a scene, on, and so are all its parents.</summary>
    public bool IsActive { get; private set; }

    /// <summary>From the destroy call on, not from the frame's end. Ask <see cref="Existence.Exists"/>.</summary>
    internal bool IsGone { get; private set; }

    /// <summary>Counts up each time the node goes back to its pool. See <see cref="Held{T}"/>.</summary>
    public int Life { get; private set; }

    /// <summary>Gone from every search, contact and list at once; its components hear of it at the frame's end. Twice is harmless.</summary>
    public void Destroy()
    {
        if (IsGone)
            return;
        MarkGone();
        Siblings?.Take(this);
        Parent?.ChildrenChanged();
        Parent?.UnsettleChildren(); // a parent that never moves would know it for ever
        Graveyard.Add(this);
    }

    /// <summary>On game time.</summary>
    public void Destroy(float afterSeconds) => Tweens.Delay(afterSeconds, this, static node => node.Destroy());

    private bool ShouldBeActive => isOn && !IsGone && (Parent is { } parent ? parent.IsActive : ownScene is not null);

    /// <summary>Brings the tree below in line with its switches, its parent and its scene.</summary>
    internal void RefreshLife()
    {
        if (ShouldBeActive == IsActive)
            return;
        if (!IsActive)
        {
            BringToLife([this]);
            return;
        }
        var components = RentList();
        MarkInactive(components);
        foreach (var component in components)
            component.RefreshSwitch();
        foreach (var component in components)
            component.StopRoutines();
        ReturnList(components);
    }

    /// <summary>All attach before one wakes, and all wake before one is enabled. The list is fixed at the beginning.</summary>
    internal static void BringToLife(ReadOnlySpan<Node> nodes)
    {
        var components = RentList();
        foreach (var node in nodes)
        {
            if (!node.IsActive && node.ShouldBeActive)
                node.MarkActive(components);
        }
        foreach (var component in components)
            component.AttachOnce();
        foreach (var component in components)
            component.WakeOnce();
        foreach (var component in components)
            component.RefreshSwitch();
        ReturnList(components);
    }

    private static List<Component> RentList() => spareLists.TryPop(out var spare) ? spare : [];

    private static void ReturnList(List<Component> list)
    {
        list.Clear();
        spareLists.Push(list);
    }

    /// <summary>Given out by a pool and not yet back.</summary>
    internal bool IsOut { get; set; }

    internal void EndLife()
    {
        Life++;
        foreach (var child in Children.AsSpan())
            child.EndLife();
    }

    /// <summary>Parents first.</summary>
    private void MarkActive(List<Component> found)
    {
        IsActive = true;
        foreach (var component in Components)
            found.Add(component);
        foreach (var child in Children.AsSpan())
        {
            if (child.isOn && !child.IsActive)
                child.MarkActive(found);
        }
    }

    /// <summary>Children first.</summary>
    private void MarkInactive(List<Component> found)
    {
        foreach (var child in Children.AsSpan())
        {
            if (child.IsActive)
                child.MarkInactive(found);
        }
        IsActive = false;
        foreach (var component in Components)
            found.Add(component);
    }

    private void MarkGone()
    {
        IsGone = true;
        IsActive = false;
        if (IsOut)
            Template?.Shelf.Forget(this);
        foreach (var component in Components)
            component.MarkGone();
        foreach (var child in Children.AsSpan())
            child.MarkGone();
    }

    /// <summary>The last steps of everything below, children first.</summary>
    internal void Bury(List<Component> found)
    {
        foreach (var child in Children.AsSpan())
            child.Bury(found);
        foreach (var component in Components)
            found.Add(component);
    }
}

namespace Engine;

/// <summary>Puts an interface node where its rectangle says.</summary>
internal interface ILayout
{
    /// <summary>Before the place is read: settles whatever it depends on.</summary>
    void Settle();

    /// <summary>Somebody wrote the node's local position.</summary>
    void Moved(Vector3 localPosition);

    /// <summary>Children came, went or changed places.</summary>
    void ChildrenChanged();
}

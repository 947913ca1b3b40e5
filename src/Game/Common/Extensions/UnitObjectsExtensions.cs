namespace Game;

public static class UnitObjectsExtensions
{
    public static void SetActive(this List<Node> nodes, bool isActive)
    {
        foreach (var node in nodes)
            node.IsOn = isActive;
    }

    /// <summary>Destroys the whole node that the component belongs to.</summary>
    public static void DestroyGameObject(this Component? component)
    {
        if (component.Exists())
            component.Node.Destroy();
    }

    /// <summary>The pivot, in the parent's space, stays where it is. Exact for even scales.</summary>
    public static void ScaleAround(this Node target, Vector3 pivot, Vector3 newScale)
    {
        var ratio = newScale.X / target.LocalScale.X;
        target.LocalScale = newScale;
        target.LocalPosition = pivot + (target.LocalPosition - pivot) * ratio;
    }

    public static bool IsInLayerMask(this Node node, uint mask) => (mask & 1u << node.Layer) != 0;
}

namespace Game;

/// <summary>An authored place. Angles are in degrees.</summary>
public sealed class TransformData
{
    public Vector3 position;
    public Vector3 eulerAngles;
    public Vector3 scale = Vector3.One;
    public bool isNeedSetParent;
    public Node? parent;
    public bool isLocal;

    public TransformData() { }

    public TransformData(Node node, bool isLocal)
    {
        this.isLocal = isLocal;
        position = isLocal ? node.LocalPosition : node.Position;
        eulerAngles = isLocal ? node.LocalAngles : node.Angles;
        parent = node.Parent;
        scale = node.LocalScale;
    }

    /// <summary>The place comes first, so that a new parent changes nothing about it.</summary>
    public void ApplyData(Node node)
    {
        var rotation = Turning.FromAngles(eulerAngles);
        if (isLocal)
            (node.LocalPosition, node.LocalRotation) = (position, rotation);
        else
            node.SetPose(position, rotation);
        if (isNeedSetParent)
            node.SetParent(parent);
        node.LocalScale = scale;
    }
}

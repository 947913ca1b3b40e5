namespace Game;

/// <summary>A place in the world as saves hold it.</summary>
public sealed class TransformInfo
{
    public Vector3 position;
    public Quaternion rotation;
    public Vector3 localScale;

    public TransformInfo() { }

    public TransformInfo(Node node) => (position, rotation, localScale) = (node.Position, node.Rotation, node.LocalScale);

    public void ApplyInfo(Node node)
    {
        node.SetPose(position, rotation);
        node.LocalScale = localScale;
    }
}

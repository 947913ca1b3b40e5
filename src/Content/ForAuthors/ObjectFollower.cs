namespace Content;

/// <summary>Keeps its distance to another thing, however that turns.</summary>
public sealed class ObjectFollower : Component, IFrameStep
{
    public Node? targetTransform;
    public Vector3 offset;

    void IFrameStep.FrameStep()
    {
        if (targetTransform.Exists())
            Node.Position = targetTransform.Position + offset;
    }
}

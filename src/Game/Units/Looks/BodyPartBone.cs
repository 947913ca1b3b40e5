namespace Game;

/// <summary>A piece that breaks off.</summary>
public sealed class BodyPartBone : ObjectBone
{
    /// <summary>What is seen of it while it is whole.</summary>
    public List<Node> disableObjects = [];

    /// <summary>The piece itself is only seen when it has broken off.</summary>
    public bool isDisableBoneOnStart;

    private Node? startParent;

    public void Initialize()
    {
        startParent = Node.Parent;
        SaveStartBonePositions();
        Reinitialize();
    }

    /// <summary>Whole again.</summary>
    public void Reinitialize()
    {
        StartHide();
        ResetBone();
        if (isDisableBoneOnStart)
            Node.IsOn = false;
        disableObjects.SetActive(true);
    }

    /// <summary>Sinks away with its body.</summary>
    public void StartHide()
    {
        DisableRagdoll();
        Node.SetParent(startParent);
    }

    public void Broke(Vector3 force)
    {
        Node.IsOn = true;
        disableObjects.SetActive(false);
        Node.SetParent(null);
        EnableRagdoll();
        AddForce(force);
    }
}

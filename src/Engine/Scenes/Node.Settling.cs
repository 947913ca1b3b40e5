namespace Engine;

/// <summary>World values are worked out when somebody asks.</summary>
public sealed partial class Node
{
    private const int Always = int.MaxValue;

    /// <summary>Steps of the physics so far. After each one, whatever hangs on a leading body may lie elsewhere.</summary>
    private static int bodySteps = 1;

    /// <summary>The last of these steps after which the world values hold: 0 for none, <see cref="Always"/> where no body leads.</summary>
    private int settledFor;

    // Whoever decides where a node is stands here together: thousands of nodes are asked in each step, and most of the time goes into fetching them.

    public Node? Parent { get; private set; }

    /// <summary>Its place on a canvas, if it is a part of the interface.</summary>
    internal Rect? OwnRect { get; set; }

    /// <summary>Puts the node where a bone is.</summary>
    internal Joint? Follows { get; set; }

    /// <summary>
    /// A free body that moves this node and nobody else's: most of those in a battle. It does not write where the node is;
    /// the node asks it when somebody wants to know.
    /// </summary>
    private Body? leader;

    private Vector3 worldPosition, worldScale;
    private Quaternion worldRotation;

    /// <summary>The children whose world values are known, and maybe some more: a list through the children themselves.</summary>
    private Node? firstSettled, nextSettled;
    private bool isListed;

    internal void Settle()
    {
        if (settledFor >= bodySteps)
            return;
        Parent?.Settle();
        if (OwnRect is not null)
            localPosition = OwnRect.Place(localPosition);
        if (Follows is not null)
            (localPosition, localRotation) = Follows.Place();
        if (Parent is { } parent)
        {
            worldPosition = parent.worldPosition + Vector3.Transform(localPosition * parent.worldScale, parent.worldRotation);
            worldRotation = parent.worldRotation * localRotation;
            worldScale = parent.worldScale * localScale;
            settledFor = parent.settledFor;
        }
        else
        {
            if (leader is { IsMisplaced: false })
                (localPosition, localRotation) = leader.NodePose;
            settledFor = leader is null ? Always : bodySteps;
            (worldPosition, worldRotation, worldScale) = (localPosition, localRotation, localScale);
        }
        if (isListed || IsGone || Parent is null)
            return;
        isListed = true;
        (nextSettled, Parent.firstSettled) = (Parent.firstSettled, this);
    }

    /// <summary>An unsettled node has only unsettled ones below it, so the walk ends early.</summary>
    internal void Unsettle()
    {
        if (settledFor < bodySteps)
            return;
        settledFor = 0;
        UnsettleChildren();
    }

    private void UnsettleChildren()
    {
        for (var child = firstSettled; child is not null;)
        {
            var next = child.nextSettled;
            (child.nextSettled, child.isListed) = (null, false);
            child.Unsettle();
            child = next;
        }
        firstSettled = null;
    }
}

namespace Engine;

/// <summary>World values are worked out when somebody asks.</summary>
public sealed partial class Node
{
    private const int Always = int.MaxValue;

    /// <summary>Steps of the physics so far. After each one, whatever hangs on a leading body may lie elsewhere.</summary>
    private static int bodySteps = 1;

    // Whoever decides where a node is stands here together: thousands of nodes are asked in each step, and most of the time goes into fetching them.

    public Node? Parent { get; private set; }

    /// <summary>Its place on a canvas, if it is a part of the interface.</summary>
    internal Rect? OwnRect { get; set; }

    /// <summary>Puts the node where a bone is.</summary>
    internal Joint? Follows { get; set; }

    private Whereabouts settled;

    /// <summary>The children whose world values are known, and maybe some more: a list through the children themselves.</summary>
    private Node? firstSettled, nextSettled;
    private bool isListed;

    /// <summary>World values, and how long they hold: all that most questions need, side by side in memory.</summary>
    private struct Whereabouts
    {
        /// <summary>
        /// A free body that moves this node and nobody else's: most of those in a battle. It does not write where the node is;
        /// the node asks it when somebody wants to know.
        /// </summary>
        public Body? Leader;

        /// <summary>
        /// The topmost node, once this one was asked again after only the leader had moved. From then on its place there tells
        /// where it is, and nobody in between need be asked.
        /// </summary>
        public Node? Carrier;

        /// <summary>
        /// The last body step after which they hold: 0 if anything here or above was moved by hand since, <see cref="Always"/> where no body leads.
        /// </summary>
        public int Until;

        public Vector3 Position;
        public Quaternion Rotation;
        public Vector3 PlaceOnCarrier;
        public Quaternion TurnOnCarrier;
        public Vector3 Scale;
    }

    internal void Settle()
    {
        if (settled.Until >= bodySteps)
            return;
        if (settled.Until > 0 && settled.Carrier is not null)
            GoWith(settled.Carrier);
        else if (settled.Until > 0 && settled.Leader is { IsMisplaced: false })
            GoWith(settled.Leader);
        else
            SettleAnew();
    }

    private void GoWith(Body leader)
    {
        (settled.Position, settled.Rotation) = leader.NodePose;
        settled.Until = bodySteps;
    }

    private void SettleAnew()
    {
        Parent?.Settle();
        if (OwnRect is not null)
            localPosition = OwnRect.Place(localPosition);
        if (Follows is not null)
            (localPosition, localRotation) = Follows.Place();
        if (Parent is { } parent)
        {
            settled.Position = parent.settled.Position + Vector3.Transform(localPosition * parent.settled.Scale, parent.settled.Rotation);
            settled.Rotation = parent.settled.Rotation * localRotation;
            settled.Scale = parent.settled.Scale * localScale;
            settled.Carrier = settled.Until == 0 || Follows is not null ? null : parent.Parent is null ? parent : parent.settled.Carrier;
            if (settled.Carrier is not null)
                SitOn(settled.Carrier);
            settled.Until = parent.settled.Until;
        }
        else
        {
            settled.Scale = localScale;
            settled.Position = localPosition;
            settled.Rotation = localRotation;
            settled.Until = settled.Leader is null ? Always : bodySteps;
            if (settled.Leader is { IsMisplaced: false })
                GoWith(settled.Leader);
        }
        if (isListed || IsGone || Parent is null)
            return;
        isListed = true;
        nextSettled = Parent.firstSettled;
        Parent.firstSettled = this;
    }

    private void SitOn(Node top)
    {
        var back = Quaternion.Conjugate(top.settled.Rotation);
        settled.PlaceOnCarrier = Vector3.Transform(settled.Position - top.settled.Position, back);
        settled.TurnOnCarrier = back * settled.Rotation;
    }

    private void GoWith(Node top)
    {
        if (top.settled.Until < bodySteps) // mostly somebody has asked it before
            top.Settle();
        settled.Position = top.settled.Position + Vector3.Transform(settled.PlaceOnCarrier, top.settled.Rotation);
        settled.Rotation = top.settled.Rotation * settled.TurnOnCarrier;
        settled.Until = top.settled.Until;
    }

    /// <summary>An unsettled node has only unsettled ones below it, so the walk ends early.</summary>
    internal void Unsettle()
    {
        if (settled.Until == 0)
            return;
        settled.Until = 0;
        UnsettleChildren();
    }

    private void UnsettleChildren()
    {
        for (var child = firstSettled; child is not null;)
        {
            var next = child.nextSettled;
            child.nextSettled = null;
            child.isListed = false;
            child.Unsettle();
            child = next;
        }
        firstSettled = null;
    }
}

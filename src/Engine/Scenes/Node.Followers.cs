namespace Engine;

/// <summary>Bodies and colliders go where their nodes are put, and a body takes its node along.</summary>
public sealed partial class Node
{
    /// <summary>On this node, while it is simulated.</summary>
    private Body? body;
    /// <summary>On this node, while it is on; the next one is <see cref="Collider.NextOnNode"/>.</summary>
    private Collider? firstCollider;
    private int collidersHere, bodiesBelow, collidersBelow;

    /// <summary>The simulation has put all led nodes elsewhere.</summary>
    internal static void LeadersMoved() => bodySteps++;

    /// <summary>Another body may lead now.</summary>
    internal void FindLeader()
    {
        var found = Parent is null && Follows is null && bodiesBelow == 0 && body is { IsFree: true } ? body : null;
        if (found == settled.Leader)
            return;
        AskLeader();
        settled.Leader?.IsLeading = false;
        found?.IsLeading = true;
        settled.Leader = found;
        Unsettle();
    }

    /// <summary>Before anything here changes, or somebody reads the local place: that of a led node is only kept in the world's values.</summary>
    private void AskLeader()
    {
        if (settled.Leader is null)
            return;
        Settle();
        localPosition = settled.Position;
        localRotation = settled.Rotation;
    }

    internal void CountBody(Body? simulated)
    {
        body = simulated;
        FindLeader();
        CountAbove(simulated is null ? -1 : 1, 0);
    }

    internal void CountCollider(Collider collider, bool isOn)
    {
        if (isOn)
        {
            collider.NextOnNode = firstCollider;
            firstCollider = collider;
        }
        else if (firstCollider == collider)
        {
            firstCollider = collider.NextOnNode;
        }
        else
        {
            var before = firstCollider!;
            while (before.NextOnNode != collider)
                before = before.NextOnNode!;
            before.NextOnNode = collider.NextOnNode;
        }
        collidersHere += isOn ? 1 : -1;
        CountAbove(0, isOn ? 1 : -1);
    }

    /// <summary>A body comes or goes here: colliders may belong to another one now.</summary>
    internal void TellColliders() => TellFollowers(alsoColliders: true, isScaled: true);

    /// <summary>In the world. At the root nothing needs to be worked out.</summary>
    internal (Vector3 Position, Quaternion Rotation) Pose =>
        Parent is null && Follows is null ? (localPosition, localRotation) : (Position, Rotation);

    /// <summary>The simulation puts the node where its body went. Its colliders went along; of the bodies below, only the free ones go their own way.</summary>
    internal void Carry(in Vector3 position, in Quaternion rotation)
    {
        if (Parent is null)
        {
            localPosition = position;
            localRotation = rotation;
        }
        else
        {
            localRotation = Quaternion.Normalize(Quaternion.Conjugate(Parent.Rotation) * rotation);
            localPosition = Parent.ToLocalPoint(position);
        }
        Unsettle();
        if (bodiesBelow > 0)
            CarryBelow();
    }

    private void CarryBelow()
    {
        foreach (var child in Children.AsSpan())
        {
            if (child.body is { IsFree: true } free)
                free.CarryNode();
            else
                child.body?.NodeMoved();
            if (child.bodiesBelow > 0)
                child.CarryBelow();
        }
    }

    /// <summary>Somebody has put the node elsewhere.</summary>
    internal void Moved(bool isScaled = false)
    {
        Unsettle();
        if (body is not null || firstCollider is not null || bodiesBelow + collidersBelow > 0)
            TellFollowers(alsoColliders: true, isScaled);
    }

    /// <summary>Colliders are seen from their body: what moves the two together is no news to them.</summary>
    private void TellFollowers(bool alsoColliders, bool isScaled)
    {
        body?.NodeMoved();
        alsoColliders = isScaled || (alsoColliders && body is null);
        if (alsoColliders)
        {
            for (var collider = firstCollider; collider is not null; collider = collider.NextOnNode)
                collider.Change();
        }
        if (bodiesBelow == 0 && (collidersBelow == 0 || !alsoColliders))
            return;
        foreach (var child in Children.AsSpan())
            child.TellFollowers(alsoColliders, isScaled);
    }

    private void CountAbove(int bodies, int colliders)
    {
        for (var above = Parent; above is not null; above = above.Parent)
        {
            above.bodiesBelow += bodies;
            above.collidersBelow += colliders;
            if (bodies != 0 && above.body is not null)
                above.FindLeader();
        }
    }

    /// <summary>All that is here and below joins those above, or leaves them.</summary>
    private void CountAllAbove(int sign) =>
        CountAbove(sign * (bodiesBelow + (body is null ? 0 : 1)), sign * (collidersBelow + collidersHere));
}

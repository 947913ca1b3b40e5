namespace Engine;

/// <summary>A body's place in the simulation, which it has only while there is something to do: it is free, or others can meet it.</summary>
public sealed partial class Body
{
    /// <summary>What it is like while it has no number.</summary>
    private BodyState own = new() { IsHeld = true, Mass = 1, Give = 1, MostSpin = 7, SpinDrag = 0.05f, Rotation = Quaternion.Identity };
    private Motion ownMotion;
    private int load;

    /// <summary>Its number in the world, or 0.</summary>
    internal int Number { get; private set; }

    internal bool IsSimulated { get; private set; }

    /// <summary>The node was put somewhere, and the simulation has not heard of it yet.</summary>
    internal bool IsMisplaced { get; set; }

    /// <summary>Holds it to another one.</summary>
    internal BodyJoint? Joint { get; set; }

    internal bool IsFree => IsSimulated && !State.IsHeld;

    private ref BodyState State => ref (Number > 0 ? ref Physics.World.Bodies[Number] : ref own);
    private ref Motion Motion => ref (Number > 0 ? ref Physics.World.Motions[Number] : ref ownMotion);

    private ref BodyState Settled
    {
        get
        {
            if (IsMisplaced)
                Physics.World.Follow();
            return ref State;
        }
    }

    private Vector3 Middle => Position + Vector3.Transform(State.Centre, Rotation);

    /// <summary>So many more colliders hang on it now.</summary>
    internal void Load(int more)
    {
        load += more;
        Refresh();
    }

    /// <summary>Its node, or one above, was put somewhere.</summary>
    internal void NodeMoved()
    {
        if (IsMisplaced)
            return;
        IsMisplaced = true;
        Physics.World.Misplace(this);
    }

    /// <summary>Brings the node to where it was simulated.</summary>
    internal void CarryNode() => Node.Carry(State.Position, State.Rotation);

    protected override void Enable() => Hold();

    protected override void Disable() => Hold();

    internal override void Joined()
    {
        if (Node.IsActive)
            Node.TellColliders();
    }

    internal override void LeaveWorld()
    {
        if (Number == 0)
            return;
        Physics.World.FreeColliders(Number);
        (own, ownMotion) = (State, default);
        own.Push = own.SpinPush = default;
        Refresh();
        Physics.World.Dismiss(this);
        Number = 0;
    }

    private void Hold()
    {
        ref var state = ref State;
        state.IsHeld = isKinematic || !IsEnabled;
        if (state.IsHeld)
        {
            Motion = default;
            state.Push = state.SpinPush = default;
        }
        Refresh();
        Weigh();
        Joint?.Refresh();
    }

    private void Refresh()
    {
        var isNeeded = Node is { IsActive: true } && !IsGone && (load > 0 || !State.IsHeld);
        if (isNeeded == IsSimulated)
            return;
        IsSimulated = isNeeded;
        if (isNeeded && Number == 0)
            Number = Physics.World.Admit(this, own, ownMotion);
        if (isNeeded)
            Physics.World.Enter(Number);
        else
            Physics.World.Leave(Number);
        Node!.CountBody(isNeeded ? this : null);
    }

    private void Weigh()
    {
        if (IsSimulated)
            Physics.World.Weigh(Number);
    }

    private void Rouse()
    {
        if (IsSimulated)
            Physics.World.Wake(Number);
    }

    private void Order(Vector3? position, Quaternion? rotation)
    {
        if (!IsSimulated) // nobody can meet it on the way
        {
            Node.SetPose(position ?? Node.Position, rotation ?? Node.Rotation);
            return;
        }
        ref var state = ref Settled;
        state.Goal = position ?? (state.HasGoal ? state.Goal : state.Position);
        state.GoalRotation = rotation ?? (state.HasGoal ? state.GoalRotation : state.Rotation);
        state.HasGoal = true;
        Rouse();
    }
}

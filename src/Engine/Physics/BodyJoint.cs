namespace Engine;

/// <summary>
/// Holds the body on its node to another one and lets the two bend there, up to a limit in each direction, from the pose in which they woke.
/// For the bones of whoever falls limp. Give these a layer that does not meet itself. Costs nothing while the own body is kinematic.
/// </summary>
public sealed class BodyJoint(Body to) : Component
{
    private bool isPulling;

    public Body To { get; } = to;

    /// <summary>Where the two hold each other, seen from this node.</summary>
    public Vector3 Place { get; init; }

    public float MostDegrees { get; init; } = 60;

    internal Body Own { get; private set; } = null!;
    internal Vector3 OwnPlace { get; private set; }
    internal Vector3 OtherPlace { get; private set; }
    internal Quaternion Rest { get; private set; }
    internal float MostBend => float.DegreesToRadians(MostDegrees);
    internal int FirstRow { get; set; } = -1;

    /// <summary>It pulls only on a free body.</summary>
    internal void Refresh()
    {
        var isNeeded = IsEnabled && Own.IsFree;
        if (isNeeded == isPulling)
            return;
        isPulling = isNeeded;
        FirstRow = -1;
        if (isNeeded)
            Physics.World.Joints.Add(this);
        else
            Physics.World.Joints.Remove(this);
    }

    protected override void Wake()
    {
        Own = Node.Need<Body>();
        Own.Joint = this;
        var place = Node.ToWorldPoint(Place);
        OwnPlace = Node.ToLocalDirection(place - Node.Position);
        OtherPlace = To.Node.ToLocalDirection(place - To.Node.Position);
        Rest = Quaternion.Conjugate(Node.Rotation) * To.Node.Rotation;
    }

    protected override void Enable() => Refresh();

    protected override void Disable() => Refresh();

    internal override void LeaveWorld()
    {
        if (Own is not null)
            Refresh();
    }
}

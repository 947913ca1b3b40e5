namespace Engine;

/// <summary>Who leads whom between a <see cref="Joint"/>'s node and its bone.</summary>
public enum JointMode
{
    /// <summary>The node goes where the bone goes: a hand that carries something.</summary>
    FollowsBone,

    /// <summary>The bone turns as far as the node has turned from its rest: an aim pivot, a wheel, a hatch.</summary>
    TurnsBone,

    /// <summary>The bone goes where the node goes: a body that has fallen limp, a piece that breaks off.</summary>
    LeadsBone,

    /// <summary>The bone goes along with the node, and still makes its own moves: the gun of a turret.</summary>
    CarriesBone,
}

/// <summary>
/// Ties a node to a bone. The node is authored where it belongs on the figure at rest.
/// Switched off, it takes its bone out of the picture; one that follows its bone also lends it its scale.
/// </summary>
public sealed class Joint : BoneGuide
{
    private Vector3 restPosition;
    private Quaternion restRotation;

    public JointMode Mode
    {
        get => mode;
        set
        {
            Node?.Settle(); // it begins where the bone is now
            mode = value;
            Listen();
        }
    }
    private JointMode mode;

    /// <summary>How far the bone goes along, from 0 to 1.</summary>
    public float Weight { get; set; } = 1;

    protected override void Wake()
    {
        base.Wake();
        restPosition = Animator.Node.ToLocalPoint(Node.Position);
        restRotation = Relative(Node.Rotation);
        Listen();
    }

    protected override void Destroyed()
    {
        Node.Follows = null;
        Animator.LetFollow(Node, false);
        base.Destroyed();
    }

    internal override void Bend(Vector3 pivot, ref Matrix4x4 bone)
    {
        if (!Node.IsOn)
        {
            bone = Matrix4x4.CreateScale(0);
            return;
        }
        if (mode == JointMode.FollowsBone)
        {
            if (Node.LocalScale != Vector3.One)
                bone = Matrix4x4.CreateScale(Node.LocalScale, pivot) * bone;
            return;
        }
        var turn = Relative(Node.Rotation) * Quaternion.Conjugate(restRotation);
        if (mode == JointMode.TurnsBone)
        {
            var at = Vector3.Transform(pivot, bone);
            var weight = Weight * Animator.Grip;
            bone *= Matrix4x4.CreateFromQuaternion(weight == 1 ? turn : Quaternion.Slerp(Quaternion.Identity, turn, weight));
            bone.Translation += at - Vector3.Transform(pivot, bone);
            return;
        }
        var led = Matrix4x4.CreateFromQuaternion(turn);
        led.Translation = Animator.Node.ToLocalPoint(Node.Position) - Vector3.TransformNormal(restPosition, led);
        if (mode == JointMode.CarriesBone)
            led = bone * led;
        bone = Weight == 1 ? led : Matrix4x4.Lerp(bone, led, Weight);
    }

    /// <summary>Where the bone has taken the node, within its parent.</summary>
    internal (Vector3 Position, Quaternion Rotation) Place()
    {
        var bone = Animator.BoneAt(Bone);
        var figure = Animator.Node;
        var position = figure.ToWorldPoint(Vector3.Transform(restPosition, bone));
        var rotation = figure.Rotation * Quaternion.CreateFromRotationMatrix(bone) * restRotation;
        return Node.Parent is { } parent ? (parent.ToLocalPoint(position), Quaternion.Conjugate(parent.Rotation) * rotation) : (position, rotation);
    }

    private void Listen()
    {
        if (Animator is null)
            return;
        Node.Follows = mode == JointMode.FollowsBone ? this : null;
        Node.FindLeader();
        Animator.LetFollow(Node, Node.Follows is not null);
        Node.Moved();
    }

    private Quaternion Relative(Quaternion world) => Quaternion.Conjugate(Animator.Node.Rotation) * world;
}

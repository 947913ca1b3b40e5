namespace Engine;

/// <summary>
/// Something that moves. As made, it is a unit's: upright and without gravity. What tumbles has <see cref="HasGravity"/> and <see cref="Turns"/>.
/// Each step: velocity += pushes + gravity, then × (1 − drag × 0.02), then the body moves and takes its node along.
/// Writing the node's place moves the body there at once. Switched off with its node, it forgets how it was moving.
/// </summary>
public sealed partial class Body : Component
{
    /// <summary>As simulated. The node's place may lie between two steps, for smoother pictures.</summary>
    public Vector3 Position
    {
        get => isPositionKnown ? Physics.World.Positions[Number] : LookUpPosition();
        set => Node.Position = value;
    }

    public Quaternion Rotation
    {
        get => IsSimulated ? Settled.Rotation : Node.Rotation;
        set => Node.Rotation = value;
    }

    /// <summary>Metres per second. Pushes already given stay.</summary>
    public Vector3 Velocity
    {
        get => Motion.Velocity;
        set
        {
            if (isKinematic || Motion.Velocity == Checked(value))
                return;
            Motion.Velocity = value;
            Rouse();
        }
    }

    /// <summary>Radians per second about the world's axes.</summary>
    public Vector3 Spin
    {
        get => Motion.Spin;
        set
        {
            if (isKinematic || Motion.Spin == Checked(value))
                return;
            Motion.Spin = value;
            Rouse();
        }
    }

    /// <summary>Radians per second.</summary>
    public float MostSpin { get => Details.MostSpin; set => Details.MostSpin = value; }

    public float Mass
    {
        get => Details.Mass;
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegativeOrZero(value);
            Details.Mass = value;
            Weigh();
        }
    }

    /// <summary>The share of velocity lost in a second, taken in steps: from 50 on, nothing is left after one.</summary>
    public float Drag { get => State.Drag; set => State.Drag = value; }

    public float SpinDrag { get => Details.SpinDrag; set => Details.SpinDrag = value; }

    public bool HasGravity
    {
        get => State.HasGravity;
        set
        {
            State.HasGravity = value;
            Rouse();
        }
    }

    /// <summary>World axes about which it can turn by itself. With none it stays upright and slides along others without friction.</summary>
    public Axes Turns
    {
        get => State.Turns;
        set
        {
            State.Turns = value;
            Motion.Spin = default;
            Weigh();
        }
    }

    /// <summary>Moved by the game alone and pushed by nobody. Turning kinematic drops velocity, spin and pushes.</summary>
    public bool IsKinematic
    {
        get => isKinematic;
        set
        {
            isKinematic = value;
            Hold();
        }
    }
    private bool isKinematic;

    /// <summary>
    /// For bullets, which should be spheres: it meets whatever lies on its way, however far it comes in a step.
    /// Solid, it stops at the first solid thing, pushes nobody, and neither triggers nor questions notice it.
    /// </summary>
    public bool IsSwept
    {
        get => State.IsSwept;
        set
        {
            if (State.IsSwept == value)
                return;
            State.IsSwept = value;
            if (Number > 0)
                Physics.World.ShowAnew(Number);
        }
    }

    /// <summary>Its node is shown between the last two steps, so that it moves smoothly at any number of pictures a second.</summary>
    public bool IsBlended { get => State.IsBlended; set => State.IsBlended = value; }

    /// <summary>Where the weight sits, seen from the node. Null for the middle of its solid colliders.</summary>
    public Vector3? CentreOfMass
    {
        get => Details.HasOwnCentre ? Details.Centre : null;
        set
        {
            Details.HasOwnCentre = value is not null;
            Details.Centre = value ?? default;
            Weigh();
        }
    }

    /// <summary>An upright body that hardly gives way to others who walk into it. Forces and blasts move it as before.</summary>
    public bool IsBraced { get => State.IsBraced; set => State.IsBraced = value; }

    /// <summary>At rest, and free of cost until something stirs it.</summary>
    public bool IsAsleep => State.IsAsleep;

    /// <summary>Newtons, for one step.</summary>
    public void AddForce(Vector3 force) => AddVelocity(force / Details.Mass * Clock.PhysicsStep);

    /// <summary>Newtons at a point of the world, for one step: it also turns what can turn.</summary>
    public void AddForce(Vector3 force, Vector3 at)
    {
        AddForce(force);
        if (State.CanTurn)
            AddSpin(Details.TurnGive.Of(Vector3.Cross(at - Middle, force)) * Clock.PhysicsStep);
    }

    /// <summary>Metres per second squared, for one step.</summary>
    public void AddAcceleration(Vector3 acceleration) => AddVelocity(acceleration * Clock.PhysicsStep);

    public void AddVelocity(Vector3 change)
    {
        if (isKinematic || change == Vector3.Zero)
            return;
        State.Push += Checked(change);
        Rouse();
    }

    public void AddSpin(Vector3 change)
    {
        if (isKinematic || change == Vector3.Zero)
            return;
        Details.SpinPush += Checked(change);
        Rouse();
    }

    /// <summary>A force away from a point, fading to nothing at the radius.</summary>
    public void AddBlast(Vector3 from, float force, float radius)
    {
        var away = Middle - from;
        var distance = away.Length();
        if (distance < radius)
            AddForce((distance > 1e-5f ? away / distance : Vector3.UnitY) * force * (1 - distance / radius));
    }

    /// <summary>There in the next step, velocity kept. A kinematic body is carried and pushes others on its way; a free one is put there.</summary>
    public void MoveTo(Vector3 position) => Order(position, null);

    /// <summary>Turned so in the next step.</summary>
    public void TurnTo(Quaternion rotation) => Order(null, rotation);
}

namespace Engine;

/// <summary>
/// Something that moves. As made, it is a unit's: upright and without gravity. What tumbles has <see cref="HasGravity"/> and <see cref="Turns"/>.
/// Each step: velocity += pushes + gravity, then × (1 − drag × 0.02), then the body moves and takes its node along.
/// Writing the node's place moves the body there at once.
/// </summary>
public sealed class Body : Component
{
    /// <summary>As simulated. The node's place may lie between two steps, for smoother pictures.</summary>
    public Vector3 Position { get => Node.Position; set => Node.Position = value; }

    public Quaternion Rotation { get => Node.Rotation; set => Node.Rotation = value; }

    /// <summary>Metres per second. Pushes already given stay.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Radians per second about the world's axes.</summary>
    public Vector3 Spin { get; set; }

    /// <summary>Radians per second.</summary>
    public float MostSpin { get; set; } = 7;

    public float Mass { get; set; } = 1;

    /// <summary>The share of velocity lost in a second, taken in steps: from 50 on, nothing is left after one.</summary>
    public float Drag { get; set; }

    public float SpinDrag { get; set; } = 0.05f;

    public bool HasGravity { get; set; }

    /// <summary>World axes about which it can turn by itself. With none it stays upright and slides along others without friction.</summary>
    public Axes Turns { get; set; }

    /// <summary>Moved by the game alone and pushed by nobody. Turning kinematic drops velocity, spin and pushes.</summary>
    public bool IsKinematic { get; set; }

    /// <summary>
    /// For bullets, which should be spheres: it meets whatever lies on its way, however far it comes in a step.
    /// Solid, it stops at the first solid thing, pushes nobody, and neither triggers nor questions notice it.
    /// </summary>
    public bool IsSwept { get; set; }

    /// <summary>Its node is shown between the last two steps, so that it moves smoothly at any number of pictures a second.</summary>
    public bool IsBlended { get; set; }

    /// <summary>Where the weight sits, seen from the node. Null for the middle of its solid colliders.</summary>
    public Vector3? CentreOfMass { get; set; }

    /// <summary>At rest, and free of cost until something stirs it.</summary>
    public bool IsAsleep { get; private set; }

    /// <summary>Newtons, for one step.</summary>
    public void AddForce(Vector3 force) => AddVelocity(force / Mass * Clock.PhysicsStep);

    /// <summary>Newtons at a point of the world, for one step: it also turns what can turn.</summary>
    public void AddForce(Vector3 force, Vector3 at) => AddForce(force);

    /// <summary>Metres per second squared, for one step.</summary>
    public void AddAcceleration(Vector3 acceleration) => AddVelocity(acceleration * Clock.PhysicsStep);

    public void AddVelocity(Vector3 change) => Velocity += change;

    public void AddSpin(Vector3 change) => Spin += change;

    /// <summary>A force away from a point, fading to nothing at the radius.</summary>
    public void AddBlast(Vector3 from, float force, float radius)
    {
        var away = Position - from;
        var distance = away.Length();
        if (distance < radius)
            AddForce((distance > 1e-5f ? away / distance : Vector3.UnitY) * force * (1 - distance / radius));
    }

    /// <summary>There in the next step, velocity kept. A kinematic body is carried and pushes others on its way; a free one is put there.</summary>
    public void MoveTo(Vector3 position) => Position = position;

    /// <summary>Turned so in the next step.</summary>
    public void TurnTo(Quaternion rotation) => Rotation = rotation;
}

namespace Engine;

/// <summary>
/// A wish for a view, from its own node. It counts while it is on; a <see cref="CameraBrain"/> chooses among all wishes and moves the real camera.
/// </summary>
public sealed class VirtualCamera : Component
{
    private Vector3 tracked;
    private long lastFrame = long.MinValue;

    /// <summary>Angle of view from bottom to top, in degrees.</summary>
    public float Lens { get; set; } = 30;

    /// <summary>The highest wins; among equals the one switched on last.</summary>
    public int Priority { get; set; }

    /// <summary>Walks along with this node, if <see cref="Offset"/> says at which distance.</summary>
    public Node? Follow
    {
        get => follow;
        set
        {
            if (follow != value)
                lastFrame = long.MinValue;
            follow = value;
        }
    }
    private Node? follow;

    /// <summary>Turns towards this node. Null keeps its own rotation.</summary>
    public Node? LookAt { get; set; }

    /// <summary>Metres to what it looks at by its own rotation: the view swings round that on its way there.</summary>
    public float Reach { get; set; }

    /// <summary>From the followed node to the camera, in the world's axes. Null: it stays where its node is.</summary>
    public Vector3? Offset { get; set; }

    /// <summary>From the followed node to what lies in the middle of the view, in the world's axes: more is seen of where things come from.</summary>
    public Vector3 Ahead { get; set; }

    /// <summary>Seconds by which it trails behind the followed node.</summary>
    public float Lag { get; set; } = 0.15f;

    /// <summary>How hard the view trembles: 0 is still, 3 an explosion next to it.</summary>
    public float Shake { get; set; }

    /// <summary>Counts the order of switching on.</summary>
    internal long Turn { get; private set; }

    /// <summary>An <see cref="Offset"/> so many metres away and so many degrees above, from where the camera looks along +z.</summary>
    public static Vector3 Above(float degrees, float metres)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new Vector3(0, sine, -cosine) * metres;
    }

    /// <summary>Goes where it should be by now, and says what it sees from there.</summary>
    internal CameraPose Step(float seconds)
    {
        if (Follow.Exists() && Offset is { } offset)
        {
            Track(Follow.Position + Ahead, seconds);
            Node.Position = tracked + offset;
        }
        var way = !LookAt.Exists() ? Vector3.Zero : (LookAt == Follow && Offset is not null ? tracked : LookAt.Position) - Node.Position;
        if (way != Vector3.Zero)
            Node.Forward = way;
        return new CameraPose(Node.Position, Node.Rotation, Lens, Shake, way == Vector3.Zero ? Reach : way.Length());
    }

    protected override void Enable() => Turn = Cameras.Add(this);

    protected override void Disable() => Cameras.Remove(this);

    internal override void LeaveWorld() => Cameras.Remove(this);

    /// <summary>Softly, but at once when it was not looking in the last frame.</summary>
    private void Track(Vector3 target, float seconds)
    {
        var wasLooking = lastFrame >= Clock.FrameNumber - 1;
        lastFrame = Clock.FrameNumber;
        tracked = wasLooking && Lag > 0 ? Vector3.Lerp(target, tracked, MathF.Exp(-seconds / Lag)) : target;
    }
}

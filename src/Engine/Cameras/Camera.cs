namespace Engine;

/// <summary>
/// Sees the world from its node, along the node's forward direction. The only place where the left-handed world is mirrored for OpenGL:
/// the picture shows right what is right, and triangles come out with their winding reversed.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Angle of view from bottom to top, in degrees.</summary>
    public float Lens { get; set; } = 30;

    /// <summary>Metres from the middle of the picture to its top, for a view without perspective. 0 for one with.</summary>
    public float FlatSize { get; set; }

    /// <summary>Metres to the nearest and the farthest thing drawn.</summary>
    public float Near { get; set; } = 1;
    public float Far { get; set; } = 200;

    /// <summary>Lower ones draw first.</summary>
    public int Order { get; init; }

    /// <summary>The layers it draws, as a mask.</summary>
    public uint Sees { get; set; } = Layers.All;

    public Clearing Clears { get; set; }
    public Colour Background { get; set; } = new(0, 0, 0, 0);

    /// <summary>Asks for a picture of depths, by which water foams round whatever stands in it. The quality may refuse it.</summary>
    public bool DrawsDepth { get; set; }

    /// <summary>Null for the screen.</summary>
    public PictureTarget? Target { get; set; }

    /// <summary>Width by height of its picture.</summary>
    public float Aspect => Target is { } target ? (float)target.Width / target.Height : Engine.View.CanvasSize.X / Engine.View.CanvasSize.Y;

    /// <summary>From the world to the eye, which looks along −z as OpenGL has it.</summary>
    public Matrix4x4 View
    {
        get
        {
            var turn = Quaternion.Conjugate(Node.Rotation);
            var mirrored = Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateScale(1, 1, -1);
            mirrored.Translation = Vector3.Transform(-Node.Position, mirrored);
            return mirrored;
        }
    }

    /// <summary>From the eye to the picture, with depths from −1 to 1.</summary>
    public Matrix4x4 Projection
    {
        get
        {
            var half = HalfSizeAt(1);
            var depth = Far - Near;
            return FlatSize > 0
                ? new Matrix4x4(1 / half.X, 0, 0, 0, 0, 1 / half.Y, 0, 0, 0, 0, -2 / depth, 0, 0, 0, -(Far + Near) / depth, 1)
                : new Matrix4x4(1 / half.X, 0, 0, 0, 0, 1 / half.Y, 0, 0, 0, 0, -(Far + Near) / depth, -1, 0, 0, -2 * Far * Near / depth, 0);
        }
    }

    /// <summary>Where a point of the world is in the picture: x and y from 0 at the lower left to 1, z in metres in front of the camera.</summary>
    public Vector3 ToView(Vector3 world)
    {
        var seen = Node.ToLocalDirection(world - Node.Position);
        var half = HalfSizeAt(seen.Z);
        return half.Y == 0 ? new Vector3(0.5f, 0.5f, 0) : new Vector3(0.5f + seen.X / half.X / 2, 0.5f + seen.Y / half.Y / 2, seen.Z);
    }

    /// <summary>False when no part of a ball can be in the picture.</summary>
    public bool MaySee(Vector3 middle, float radius)
    {
        var seen = Node.ToLocalDirection(middle - Node.Position);
        var half = HalfSizeAt(MathF.Max(seen.Z + radius, 0)) + new Vector2(radius);
        return seen.Z > -radius && MathF.Abs(seen.X) < half.X && MathF.Abs(seen.Y) < half.Y;
    }

    /// <summary>As <see cref="ToView"/>, in units of the interface.</summary>
    public Vector2 ToCanvas(Vector3 world)
    {
        var seen = ToView(world);
        return new Vector2(seen.X, seen.Y) * Engine.View.CanvasSize;
    }

    /// <summary>The point of the world that <see cref="ToView"/> would put there.</summary>
    public Vector3 ToWorld(Vector3 viewPoint)
    {
        var side = (new Vector2(viewPoint.X, viewPoint.Y) - new Vector2(0.5f)) * 2 * HalfSizeAt(viewPoint.Z);
        return Node.Position + Node.ToWorldDirection(new Vector3(side, viewPoint.Z));
    }

    /// <summary>From the camera through a point of the picture, as far as it sees.</summary>
    public Ray RayThrough(Vector2 viewPoint)
    {
        var side = (viewPoint - new Vector2(0.5f)) * 2 * HalfSizeAt(1);
        return FlatSize > 0
            ? Ray.Towards(Node.Position + Node.ToWorldDirection(new Vector3(side, 0)), Node.Forward, Far)
            : Ray.Towards(Node.Position, Node.ToWorldDirection(new Vector3(side, 1)), Far);
    }

    /// <summary>Half the width and height of what it sees so many metres away.</summary>
    private Vector2 HalfSizeAt(float distance)
    {
        var up = FlatSize > 0 ? FlatSize : distance * MathF.Tan(float.DegreesToRadians(Lens) / 2);
        return new Vector2(up * Aspect, up);
    }

    protected override void Enable() => Cameras.Add(this);

    protected override void Disable() => Cameras.Remove(this);

    internal override void LeaveWorld() => Cameras.Remove(this);
}

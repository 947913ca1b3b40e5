namespace Engine;

/// <summary>
/// Where a node is. x right, y up, z forward; a positive yaw turns +z towards +x, a positive pitch looks down.
/// World values are worked out when read and kept until something above moves.
/// </summary>
public sealed partial class Node
{
    private Vector3 localPosition, localScale = Vector3.One;
    private Quaternion localRotation = Quaternion.Identity;

    public Vector3 LocalPosition
    {
        get
        {
            if (OwnRect is not null || Follows is not null)
                Settle();
            AskLeader();
            return localPosition;
        }
        set
        {
            if (OwnRect is not null)
            {
                Settle();
                OwnRect.Moved(value);
            }
            AskLeader();
            localPosition = value;
            Moved();
        }
    }

    public Quaternion LocalRotation
    {
        get
        {
            if (Follows is not null)
                Settle();
            AskLeader();
            return localRotation;
        }
        set
        {
            AskLeader();
            localRotation = value;
            Moved();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            AskLeader();
            localScale = value;
            Moved(isScaled: true);
        }
    }

    /// <summary>In the world.</summary>
    public Vector3 Position
    {
        get
        {
            Settle();
            return settled.Position;
        }
        set => LocalPosition = Parent is { } parent ? parent.ToLocalPoint(value) : value;
    }

    /// <summary>In the world.</summary>
    public Quaternion Rotation
    {
        get
        {
            Settle();
            return settled.Rotation;
        }
        set => LocalRotation = Parent is { } parent ? Quaternion.Normalize(Quaternion.Conjugate(parent.Rotation) * value) : value;
    }

    public Vector3 WorldScale
    {
        get
        {
            Settle();
            return settled.Scale;
        }
        set => LocalScale = Parent is { } parent ? Turning.Share(value, parent.WorldScale) : value;
    }

    /// <summary>Degrees from 0 to 360: pitch, yaw, roll, applied in the order roll, pitch, yaw.</summary>
    public Vector3 Angles
    {
        get => Turning.ToAngles(Rotation);
        set => Rotation = Turning.FromAngles(value);
    }

    /// <summary>As <see cref="Angles"/>, within the parent.</summary>
    public Vector3 LocalAngles
    {
        get => Turning.ToAngles(LocalRotation);
        set => LocalRotation = Turning.FromAngles(value);
    }

    /// <summary>Setting it turns the node; a direction of no length changes nothing.</summary>
    public Vector3 Forward
    {
        get => Turning.Ahead(Rotation);
        set
        {
            if (value.LengthSquared() > 1e-10f)
                Rotation = Turning.Towards(value);
        }
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>From the node's own space, scale included.</summary>
    public Matrix4x4 ToWorld
    {
        get
        {
            Settle();
            return Matrix4x4.CreateScale(settled.Scale) * Matrix4x4.CreateFromQuaternion(settled.Rotation) * Matrix4x4.CreateTranslation(settled.Position);
        }
    }

    public void SetPose(Vector3 position, Quaternion rotation)
    {
        Rotation = rotation;
        Position = position;
    }

    public Vector3 ToWorldPoint(Vector3 local)
    {
        Settle();
        return settled.Position + Vector3.Transform(local * settled.Scale, settled.Rotation);
    }

    public Vector3 ToLocalPoint(Vector3 world)
    {
        Settle();
        return Turning.Share(Vector3.Transform(world - settled.Position, Quaternion.Conjugate(settled.Rotation)), settled.Scale);
    }

    /// <summary>Turned, not scaled.</summary>
    public Vector3 ToWorldDirection(Vector3 local) => Vector3.Transform(local, Rotation);

    /// <summary>Turned, not scaled.</summary>
    public Vector3 ToLocalDirection(Vector3 world) => Vector3.Transform(world, Quaternion.Conjugate(Rotation));

    public void TurnAbout(Vector3 point, Vector3 axis, float degrees)
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), float.DegreesToRadians(degrees));
        SetPose(point + Vector3.Transform(Position - point, turn), Quaternion.Normalize(turn * Rotation));
    }

    /// <summary>Takes over the local position and rotation of another node, or its place on the canvas.</summary>
    internal void LieAs(Node other)
    {
        if (OwnRect is not null && other.OwnRect is not null)
            OwnRect.AnchoredPosition = other.OwnRect.AnchoredPosition;
        else
            LocalPosition = other.LocalPosition;
        LocalRotation = other.LocalRotation;
    }
}

namespace Engine;

/// <summary>Upright in its node. It stands on the node's place, as a soldier does, unless it is given another middle.</summary>
public sealed class CapsuleCollider : Collider
{
    private float radius, height;

    public CapsuleCollider(float radius, float height)
    {
        this.radius = radius;
        this.height = height;
        Centre = new Vector3(0, height / 2, 0);
    }

    public float Radius
    {
        get => radius;
        set
        {
            radius = value;
            Change();
        }
    }

    /// <summary>From tip to tip. The middle stays where it is when this changes.</summary>
    public float Height
    {
        get => height;
        set
        {
            height = value;
            Change();
        }
    }

    internal override Shape ShapeAt(Vector3 scale)
    {
        scale = Vector3.Abs(scale);
        return Shape.Capsule(radius * MathF.Max(scale.X, scale.Z), height * scale.Y);
    }
}

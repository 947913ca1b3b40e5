namespace Engine;

public sealed class SphereCollider(float radius) : Collider
{
    private float radius = radius;

    /// <summary>Grows with the node's largest scale.</summary>
    public float Radius
    {
        get => radius;
        set
        {
            if (radius == value)
                return;
            radius = value;
            Change();
        }
    }

    internal override Shape ShapeAt(Vector3 scale)
    {
        scale = Vector3.Abs(scale);
        return Shape.Ball(radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
    }
}

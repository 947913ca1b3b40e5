namespace Engine;

public sealed class SphereCollider(float radius) : Collider
{
    public float Radius { get; set; } = radius;
}

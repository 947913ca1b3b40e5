namespace Engine;

public sealed class BoxCollider(Vector3 size) : Collider
{
    public BoxCollider(float width, float height, float depth) : this(new Vector3(width, height, depth)) { }

    public Vector3 Size { get; set; } = size;
}

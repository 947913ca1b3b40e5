namespace Engine;

public sealed class BoxCollider(Vector3 size) : Collider
{
    private Vector3 size = size;

    public BoxCollider(float width, float height, float depth) : this(new Vector3(width, height, depth)) { }

    public Vector3 Size
    {
        get => size;
        set
        {
            size = value;
            Change();
        }
    }

    internal override Shape ShapeAt(Vector3 scale) => Shape.Box(size * Vector3.Abs(scale));
}

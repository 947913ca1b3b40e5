namespace Engine;

/// <summary>Upright in its node. It stands on the node's place, as a soldier does, unless it is given another middle.</summary>
public sealed class CapsuleCollider : Collider
{
    public CapsuleCollider(float radius, float height)
    {
        Radius = radius;
        Height = height;
        Centre = new Vector3(0, height / 2, 0);
    }

    public float Radius { get; set; }

    /// <summary>From tip to tip. The middle stays where it is when this changes.</summary>
    public float Height { get; set; }
}

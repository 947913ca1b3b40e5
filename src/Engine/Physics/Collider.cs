namespace Engine;

/// <summary>
/// A shape that can be met, on the layer of its node. It belongs to the body on its own node or on the nearest one above; without one it is fixed.
/// Sizes, middle, trigger and layer may change at any time. One that goes off leaves everything without a word; on again, it enters anew.
/// </summary>
public abstract class Collider : Component
{
    /// <summary>Its middle, seen from the node.</summary>
    public Vector3 Centre { get; set; }

    /// <summary>Triggers report who enters and leaves, and stop nobody.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The body that carries it, if any.</summary>
    public Body? Body => Node.GetAbove<Body>();

    public int Layer => Node.Layer;
}

namespace Engine;

/// <summary>
/// A shape that can be met, on the layer of its node. It belongs to the body on its own node or on the nearest one above; without one it is fixed.
/// Sizes, middle, trigger and layer may change at any time. One that goes off leaves everything without a word; on again, it enters anew.
/// </summary>
public abstract class Collider : Component
{
    private Vector3 centre;
    private bool isTrigger, isShown;

    /// <summary>Its middle, seen from the node.</summary>
    public Vector3 Centre
    {
        get => centre;
        set
        {
            centre = value;
            Change();
        }
    }

    /// <summary>Triggers report who enters and leaves, and stop nobody.</summary>
    public bool IsTrigger
    {
        get => isTrigger;
        set
        {
            if (isTrigger == value)
                return;
            isTrigger = value;
            ShowAnew();
        }
    }

    /// <summary>The body that carries it, if any.</summary>
    public Body? Body => Node.GetAbove<Body>();

    public int Layer => Node.Layer;

    /// <summary>Orders contacts and answers. 0 before it was first on, and once it is gone.</summary>
    internal int Number { get; private set; }

    /// <summary>Not yet as the simulation knows it.</summary>
    internal bool IsChanged { get; set; }

    internal Collider? NextOnNode { get; set; }

    /// <summary>In metres of the world.</summary>
    internal abstract Shape ShapeAt(Vector3 scale);

    internal int TakeNumber() => Number > 0 ? Number : Number = Physics.World.Admit(this);

    /// <summary>Its shape, or its place on the body.</summary>
    internal void Change()
    {
        if (IsChanged || !isShown)
            return;
        IsChanged = true;
        Physics.World.Change(this);
    }

    internal void ShowAnew()
    {
        if (!isShown)
            return;
        Disable();
        Enable();
    }

    protected sealed override void Enable()
    {
        isShown = true;
        Physics.World.Show(TakeNumber());
        Node.CountCollider(this, true);
    }

    protected sealed override void Disable()
    {
        if (!isShown)
            return;
        isShown = false;
        Physics.World.Hide(Number);
        Node.CountCollider(this, false);
    }

    internal override void LeaveWorld()
    {
        if (Number == 0)
            return;
        Disable();
        Physics.World.Dismiss(this);
        Number = 0;
    }
}

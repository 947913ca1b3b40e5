namespace Game;

/// <summary>Stronger, slower or larger for a while.</summary>
public abstract partial class BaseUnit
{
    /// <summary>While it is changed.</summary>
    private Vector3? ownScale;

    /// <summary>They end with its life.</summary>
    public PassingChanges Changes => field ??= new PassingChanges(ShowChanges);

    /// <summary>A dead body stays as it fell, until the next life begins.</summary>
    protected virtual void ShowChanges()
    {
        MeasureCentre();
        if (!isAlive || ownScale is null && Changes.Size == 1)
            return;
        var scale = ownScale ?? Node.LocalScale;
        Node.LocalScale = scale * Changes.Size;
        ownScale = Changes.Size == 1 ? null : scale;
    }
}

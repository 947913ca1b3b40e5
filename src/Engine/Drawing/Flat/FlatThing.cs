namespace Engine;

/// <summary>A component that is seen as flat pictures in the world: a trail, a line, a bar over a unit, a text.</summary>
public abstract class FlatThing : Component
{
    private static readonly List<FlatThing> all = [];

    private int slot = -1;

    static FlatThing() => App.AtReset(all.Clear);

    /// <summary>Once for each view of the world that shows its layer.</summary>
    protected abstract void AddTo(Puffs puffs);

    protected override void Wake() => IsOn &= App.IsDrawn;

    protected override void Enable()
    {
        if (slot >= 0)
            return;
        slot = all.Count;
        all.Add(this);
    }

    protected override void Disable() => Leave();

    internal override void LeaveWorld() => Leave();

    internal static void AddTo(Puffs puffs, uint layers)
    {
        foreach (var thing in all)
        {
            if ((layers & 1u << thing.Node.Layer) != 0)
                thing.AddTo(puffs);
        }
    }

    private void Leave()
    {
        if (slot < 0)
            return;
        all[slot] = all[^1];
        all[slot].slot = slot;
        all.RemoveAt(all.Count - 1);
        slot = -1;
    }
}

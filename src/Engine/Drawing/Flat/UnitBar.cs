namespace Engine;

/// <summary>A small bar over a unit: health, time left. Costs nothing while it is off or out of the picture, and next to nothing else.</summary>
public sealed class UnitBar : FlatThing
{
    /// <summary>Half its width, in metres.</summary>
    public float Width { get; set; } = 0.4f;

    /// <summary>From 0 to 1.</summary>
    public float Filled { get; set; } = 1;

    public Colour Colour { get; set; } = 0x4BE36A;

    protected override void AddTo(Puffs puffs)
    {
        if (Colour.Alpha > 0)
            puffs.Bar(Node.Position, Width * Node.WorldScale.X, Filled, Colour);
    }
}

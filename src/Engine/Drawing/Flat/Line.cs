namespace Engine;

/// <summary>A straight band from the node to another point of the world: a rope, a beam.</summary>
public sealed class Line : FlatThing
{
    public Vector3 To { get; set; }

    /// <summary>Half its width, in metres.</summary>
    public float Width { get; set; } = 0.04f;

    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Above 1 it glows.</summary>
    public float Brightness { get; set; } = 1;

    protected override void AddTo(Puffs puffs) => puffs.Streak(Puff.Ribbon, Node.Position, To, Width, Colour, Brightness);
}

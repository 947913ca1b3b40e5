namespace Engine;

/// <summary>The bright streak behind whatever flies along its forward direction.</summary>
public sealed class Tracer : FlatThing
{
    /// <summary>Metres.</summary>
    public float Length { get; set; } = 1.3f;

    /// <summary>Half its width, in metres.</summary>
    public float Width { get; set; } = 0.05f;

    public Colour Colour { get; set; } = 0xFFB030;

    /// <summary>Above 1 it glows.</summary>
    public float Brightness { get; set; } = 2.4f;

    protected override void AddTo(Puffs puffs) => puffs.Streak(Puff.Tracer, Node.Position - Node.Forward * Length, Node.Position, Width, Colour, Brightness);
}

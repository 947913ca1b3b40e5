namespace Engine;

/// <summary>The bright streak behind whatever flies along its forward direction. It never reaches back beyond where the flight began.</summary>
public sealed class Tracer : FlatThing
{
    /// <summary>Metres.</summary>
    public float Length { get; set; } = 1.4f;

    /// <summary>Half its width, in metres.</summary>
    public float Width { get; set; } = 0.095f;

    public Colour Colour { get; set; } = 0xFF7A14;

    /// <summary>Above 1 it glows.</summary>
    public float Brightness { get; set; } = 1.6f;

    private Vector3 start;

    protected override void Enable()
    {
        start = Node.Position;
        base.Enable();
    }

    protected override void AddTo(Puffs puffs)
    {
        var length = MathF.Min(Length, Vector3.Distance(start, Node.Position));
        puffs.Streak(Puff.Tracer, Node.Position - Node.Forward * length, Node.Position, Width, Colour, Brightness);
    }
}

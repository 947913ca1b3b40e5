namespace Engine;

/// <summary>A bolt from the node to another point of the world, which leaps to a new way many times a second.</summary>
public sealed class Lightning : FlatThing
{
    private const int Pieces = 9;
    private const float LeapsPerSecond = 16;

    public Vector3 To { get; set; }

    /// <summary>Half the width of its halo, in metres.</summary>
    public float Width { get; set; } = 0.22f;

    /// <summary>Metres that it strays from the straight way.</summary>
    public float Wildness { get; set; } = 0.5f;

    public Colour Halo { get; set; } = 0x3C9CFF;
    public Colour Core { get; set; } = 0xD8F6FF;

    protected override void AddTo(Puffs puffs)
    {
        var from = Node.Position;
        var leap = (int)(Clock.Seconds * LeapsPerSecond) * 16;
        var last = from;
        for (var piece = 1; piece <= Pieces; piece++)
        {
            var share = piece / (float)Pieces;
            var astray = new Vector3(Noise.Hash(piece, leap) - 0.5f, Noise.Hash(piece, leap + 1) - 0.4f, Noise.Hash(piece, leap + 2) - 0.5f);
            var next = Vector3.Lerp(from, To, share) + astray * (2 * Wildness * MathF.Sin(share * MathF.PI));
            puffs.Streak(Puff.Lightning, last, next, Width, Halo.Fade(0.8f), 1.4f);
            puffs.Streak(Puff.Lightning, last, next, Width / 3, Core, 3.5f);
            last = next;
        }
        puffs.Add(Puff.Glow, To, Width * 4, Halo, 1.2f);
    }
}

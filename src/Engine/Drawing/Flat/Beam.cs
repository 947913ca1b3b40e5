namespace Engine;

/// <summary>A beam of light from the node along its forward direction, one unit long: the node's scale stretches it. Pulses run along it.</summary>
public sealed class Beam : FlatThing
{
    private const float PulsesPerSecond = 6;

    /// <summary>Half the width of its halo, in metres.</summary>
    public float Width { get; set; } = 0.16f;

    /// <summary>Pulses on the way.</summary>
    public float Tiling { get; set; } = 1;

    public Colour Halo { get; set; } = 0xFF2048;
    public Colour Core { get; set; } = 0xFFD0D8;

    protected override void AddTo(Puffs puffs)
    {
        var (from, to) = (Node.Position, Node.ToWorldPoint(Vector3.UnitZ));
        var flicker = 0.85f + 0.3f * Noise.Hash((int)(Clock.Seconds * 30), 7);
        puffs.Streak(Puff.Ribbon, from, to, Width * 0.6f * flicker, Halo, 1.5f);
        puffs.Streak(Puff.Lightning, from, to, Width * 2.2f * flicker, Halo.Fade(0.7f), 1.2f);
        puffs.Streak(Puff.Ribbon, from, to, Width * 0.22f, Core, 2.6f);
        for (var pulse = (float)(Clock.Seconds * PulsesPerSecond % 1); pulse < Tiling; pulse++)
            puffs.Add(Puff.Glow, Vector3.Lerp(from, to, pulse / Tiling), Width * 2, Core, 1.4f);
        puffs.Add(Puff.Glow, from, Width * 3, Halo, 1.3f);
        puffs.Add(Puff.Glow, to, Width * 5 * flicker, Halo, 1.6f);
    }
}

namespace Content;

/// <summary>Clicks like the key of a wind-up toy while a ring fills, higher and higher.</summary>
internal sealed class Winding(Image ring) : Component, IFrameStep
{
    private const int Clicks = 12;
    private const float LowestPitch = 0.8f, HighestPitch = 1.4f;

    private int heard;

    /// <summary>An empty ring that clicks as it fills.</summary>
    public static Image Ring(RingFill look)
    {
        var ring = new Image(look) { Fill = 0, Rect = new Rect() };
        ring.Components.Add(new Winding(ring));
        return ring;
    }

    void IFrameStep.FrameStep()
    {
        var clicks = (int)(ring.Fill * Clicks);
        if (clicks > heard)
            ButtonSounds.Winding.Play(1, float.Lerp(LowestPitch, HighestPitch, ring.Fill));
        heard = clicks;
    }
}

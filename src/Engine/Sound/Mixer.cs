namespace Engine;

/// <summary>All that is heard, as one stream. The window pulls it from a thread of its own, so that a slow frame is never heard.</summary>
public static class Mixer
{
    /// <summary>Samples a second on each side.</summary>
    public const int Rate = 48_000;

    /// <summary>From 0, calm, to 3: instruments of the tune come and go with it.</summary>
    public static float Tension { get; set; }

    /// <summary>The next samples: left, right, left, right.</summary>
    public static void Fill(Span<float> stereo) => stereo.Clear();

    internal static Voice? Start(Sound sound, float volume, float pitch = 1, float pan = 0, bool loops = false) => null;
}

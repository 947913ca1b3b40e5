namespace Engine;

/// <summary>Plays one sound again and again: what comes soon after the last climbs a scale, and after a pause it begins anew.</summary>
public sealed class Streak(Sound sound)
{
    private const double Pause = 0.45;

    /// <summary>Semitones of five tones an octave: any two of them sound well together.</summary>
    private static readonly int[] scale = [0, 2, 4, 7, 9, 12, 14];

    private double last = double.NegativeInfinity;
    private int step;

    public void Play()
    {
        var since = Clock.RealSeconds - last;
        var next = since is < 0 or > Pause ? 0 : Math.Min(step + 1, scale.Length - 1);
        if (Mixer.Start(sound, 1, (float)Notes.Ratio(scale[next])) is not null)
            (step, last) = (next, Clock.RealSeconds);
    }
}

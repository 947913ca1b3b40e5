namespace Engine;

public enum Waveform { Sine, Triangle, Saw, Square }

/// <summary>A pitched wave: glides, wavers, sings in chorus, or is bent by a second wave.</summary>
public sealed class Tone : SoundLayer
{
    private const int Step = 32;

    public Waveform Form { get; init; }

    /// <summary>Hertz.</summary>
    public Glide Pitch { get; init; } = 440;

    /// <summary>Its depth in semitones.</summary>
    public Wobble? Vibrato { get; init; }

    /// <summary>How many sing together, spread over so many semitones.</summary>
    public int Singers { get; init; } = 1;
    public double Apart { get; init; } = 0.2;

    /// <summary>How strongly a second sine bends the first, and its pitch as a multiple.</summary>
    public Glide? Bend { get; init; }
    public double BendRatio { get; init; } = 1;

    internal override void Fill(Span<float> samples, Rendering rendering)
    {
        if (Singers == 1)
        {
            Sing(samples, rendering.Pitch, 0, 1);
            return;
        }
        for (var singer = 0; singer < Singers; singer++)
        {
            var semitones = Apart * ((double)singer / (Singers - 1) - 0.5) + 0.01 * rendering.Grains.Next();
            Sing(samples, rendering.Pitch * Notes.Ratio(semitones), (float)rendering.Grains.Between(0, 1), 1 / MathF.Sqrt(Singers));
        }
    }

    private void Sing(Span<float> samples, double factor, float phase, float gain)
    {
        float bending = 0;
        for (var start = 0; start < samples.Length; start += Step)
        {
            var now = (double)start / Mixer.Rate;
            var hertz = Pitch.At(now) * factor;
            if (Vibrato is { } vibrato)
                hertz *= Notes.Ratio(vibrato.At(now));
            var step = (float)Math.Min(hertz / Mixer.Rate, 0.45);
            var part = samples.Slice(start, Math.Min(Step, samples.Length - start));
            if (Bend is { } bend)
                Waves.AddBent(part, ref phase, step, ref bending, step * (float)BendRatio, (float)bend.At(now), gain);
            else
                Waves.Add(Form, part, ref phase, step, gain);
        }
    }
}

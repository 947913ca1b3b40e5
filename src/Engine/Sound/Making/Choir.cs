using System.Buffers;

namespace Engine;

/// <summary>A few voices on one note: a rich wave that sounds through the mouth of an open "ah".</summary>
public sealed class Choir : SoundLayer
{
    private static readonly (double Hertz, double Level)[] Mouth = [(680, 0), (1150, -5), (2800, -15)];

    /// <summary>Hertz.</summary>
    public double Pitch { get; init; } = 220;

    internal override void Fill(Span<float> samples, Rendering rendering)
    {
        var rented = ArrayPool<float>.Shared.Rent(samples.Length * 2);
        var throat = rented.AsSpan(0, samples.Length);
        var vowel = rented.AsSpan(samples.Length, samples.Length);
        throat.Clear();
        new Tone { Form = Waveform.Saw, Pitch = Pitch, Singers = 4, Apart = 0.3, Vibrato = new(4.6, 0.15, 0.2) }.Fill(throat, rendering);
        foreach (var (hertz, level) in Mouth)
        {
            throat.CopyTo(vowel);
            Filter.BandPass(vowel, hertz, 3.5);
            var gain = (float)Decibels.ToGain(level);
            for (var i = 0; i < samples.Length; i++)
                samples[i] += vowel[i] * gain;
        }
        ArrayPool<float>.Shared.Return(rented);
    }
}

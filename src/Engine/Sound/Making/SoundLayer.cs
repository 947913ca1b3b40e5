using System.Buffers;

namespace Engine;

/// <summary>One ingredient of a sound: a source, shaped by its envelope, filters and saturation.</summary>
public abstract class SoundLayer
{
    /// <summary>Seconds after the sound begins.</summary>
    public double At { get; init; }

    /// <summary>Decibels against the sound's other layers.</summary>
    public double Level { get; init; }

    /// <summary>Seconds to full strength, at full strength, and until silence; half of the decay is already 28 dB down.</summary>
    public double Attack { get; init; } = 0.001;
    public double Hold { get; init; }
    public double Decay { get; init; } = 0.2;

    /// <summary>In a loop: sounds all the time instead of once a round.</summary>
    public bool Sustained { get; init; }

    /// <summary>Filters, in hertz.</summary>
    public Glide? LowPass { get; init; }
    public Glide? HighPass { get; init; }
    public Glide? BandPass { get; init; }

    /// <summary>The filters' resonance: 0.7 is flat, 5 whistles.</summary>
    public double Ring { get; init; } = 0.7;

    /// <summary>Decibels pushed into saturation; 0 leaves the layer clean.</summary>
    public double Drive { get; init; }

    /// <summary>Makes the loudness waver; its depth from 0 to 1.</summary>
    public Wobble? Tremble { get; init; }

    /// <summary>The same without any order in it.</summary>
    public Unrest? Unrest { get; init; }

    /// <summary>From −1, left, to 1, right.</summary>
    public double Pan { get; init; }

    /// <summary>Above 0 the layer is made twice, a little differently, this far to either side.</summary>
    public double Wide { get; init; }

    /// <summary>Seconds after which nothing more is to be heard.</summary>
    internal virtual double End => At + Attack + Hold + Decay;

    internal virtual void AddTo(Rendering rendering)
    {
        if (Wide > 0 && Pan == 0)
        {
            AddTo(rendering, -Wide, Level - 3);
            AddTo(rendering, Wide, Level - 3);
        }
        else
        {
            AddTo(rendering, Pan, Level);
        }
    }

    /// <summary>Adds the raw source to silence. Layers that are made of others have none.</summary>
    internal virtual void Fill(Span<float> samples, Rendering rendering) { }

    private void AddTo(Rendering rendering, double pan, double level)
    {
        var count = Recording.Count(Sustained ? rendering.Loop + Rendering.Seam : Attack + Hold + Decay);
        var rented = ArrayPool<float>.Shared.Rent(count);
        var samples = rented.AsSpan(0, count);
        samples.Clear();
        Fill(samples, rendering);
        Shape(samples, rendering);
        rendering.Add(samples, At, Decibels.ToGain(level), pan);
        ArrayPool<float>.Shared.Return(rented);
    }

    private void Shape(Span<float> samples, Rendering rendering)
    {
        if (HighPass is { } high)
            Filter.HighPass(samples, high * rendering.Pitch, Ring);
        if (LowPass is { } low)
            Filter.LowPass(samples, low * rendering.Pitch, Ring);
        if (BandPass is { } band)
            Filter.BandPass(samples, band * rendering.Pitch, Ring);
        if (Tremble is { } tremble)
            Envelope.Tremble(samples, tremble);
        if (Unrest is { } unrest)
            Envelope.Disturb(samples, unrest, rendering.Grains);
        if (Sustained)
            Envelope.Seam(samples);
        else
            Envelope.Shape(samples, Attack, Hold);
        if (Drive > 0)
            Saturation.Apply(samples, Drive);
    }
}

using SkiaSharp;

namespace Gallery;

/// <summary>The wave of a sound, and below it its frequencies over time, as ears weigh them: low at the bottom, loud is bright.</summary>
internal sealed class SoundPicture : IPicture
{
    private const int Width = 500, WaveHeight = 90, Height = 390;
    private const float LowestHertz = 40, HighestHertz = 18_000;

    private static readonly SKColor ground = new(24, 22, 46), line = new(120, 215, 200);
    private static readonly SKColor[] heat = [ground, new(78, 42, 120), new(205, 72, 98), new(250, 160, 70), new(255, 246, 200)];

    private readonly float[] samples;
    private readonly SKBitmap bitmap = new(Width, Height);

    public SoundPicture(Sound sound)
    {
        var (left, right) = Listening.Record(sound);
        Name = sound.Name;
        Facts = $"{(float)left.Length / Mixer.Rate:0.00} s, {Loudness.Loudest(left, right):0} dB, peak {Decibels.FromGain(left.Max(MathF.Abs)):0} dB";
        samples = [.. left.Zip(right, static (left, right) => (left + right) / 2)];
        DrawSpectrum();
        DrawWave();
    }

    public string Name { get; }
    public string Facts { get; }
    public Vector2 Size => new Vector2(Width, Height) * 2;

    public void Draw(SKCanvas canvas, SKRect room) => canvas.DrawBitmap(bitmap, room, new SKSamplingOptions(SKFilterMode.Linear));

    private void DrawWave()
    {
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { Color = line };
        var peak = samples.Max(MathF.Abs);
        for (var x = 0; x < Width; x++)
        {
            var part = samples.AsSpan((int)((long)samples.Length * x / Width), Math.Max(1, samples.Length / Width));
            var (low, high) = (0f, 0f);
            foreach (var sample in part)
                (low, high) = (MathF.Min(low, sample), MathF.Max(high, sample));
            canvas.DrawLine(x, WaveHeight / 2f * (1 - high / peak), x, WaveHeight / 2f * (1 - low / peak) + 1, paint);
        }
    }

    private void DrawSpectrum()
    {
        bitmap.Erase(ground);
        var size = samples.Length > Mixer.Rate * 10 ? 8192 : samples.Length > Mixer.Rate / 2 ? 2048 : 1024;
        var window = new float[size];
        for (var x = 0; x < Width; x++)
        {
            var from = (int)((long)samples.Length * x / Width) - size / 2;
            for (var i = 0; i < size; i++)
                window[i] = from + i >= 0 && from + i < samples.Length ? samples[from + i] : 0;
            var strengths = Spectrum.Of(window);
            for (var y = WaveHeight; y < Height; y++)
            {
                var hertz = LowestHertz * MathF.Pow(HighestHertz / LowestHertz, (float)(Height - y) / (Height - WaveHeight));
                var decibels = Decibels.FromGain(strengths[(int)(hertz * size / Mixer.Rate)]) + 3 * Math.Log2(hertz / 500);
                bitmap.SetPixel(x, y, Heat((float)(decibels + 78) / 60));
            }
        }
    }

    private static SKColor Heat(float share)
    {
        var place = Math.Clamp(share, 0, 0.999f) * (heat.Length - 1);
        var from = heat[(int)place];
        var to = heat[(int)place + 1];
        var part = place % 1;
        return new SKColor(Blend(from.Red, to.Red), Blend(from.Green, to.Green), Blend(from.Blue, to.Blue));

        byte Blend(byte one, byte other) => (byte)(one + (other - one) * part);
    }
}

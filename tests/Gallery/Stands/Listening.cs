namespace Gallery;

/// <summary>Sounds as samples, without anything of the mixer around them.</summary>
internal static class Listening
{
    /// <summary>A loop goes round for at least so long, or nobody could say what it is.</summary>
    private const float LoopSeconds = 4;

    /// <summary>Once from its beginning. A tune's danger grows from none to the greatest on the way.</summary>
    public static (float[] Left, float[] Right) Record(Sound sound)
    {
        sound.Prepare();
        var samples = sound.Take()!;
        var loops = sound is SoundEffect { Loop: > 0 };
        var length = (int)((loops ? MathF.Max(LoopSeconds, sound.Seconds) : sound.Seconds) * Mixer.Rate);
        var (left, right) = (new float[length], new float[length]);
        var (place, count) = (0d, 0);
        while (count < length)
        {
            Mixer.Tension = Tune.Tensions * (float)count / length - 0.5f;
            var wanted = Math.Min(Mixer.Block, length - count);
            var read = samples.Read(ref place, 1, loops, left.AsSpan(count, wanted), right.AsSpan(count, wanted));
            count += read;
            if (read < wanted)
                break;
        }
        Mixer.Tension = 0;
        return (left[..count], right[..count]);
    }

    public static void Save(Sound sound, string file)
    {
        var (left, right) = Record(sound);
        using var wave = new WaveFile(file);
        wave.Write([.. left.Zip(right, static (left, right) => new[] { left, right }).SelectMany(static both => both)]);
    }

    /// <summary>Each in a file of its own, called as it is.</summary>
    public static void SaveAll(IEnumerable<Sound> sounds, string folder)
    {
        Directory.CreateDirectory(folder);
        foreach (var sound in sounds)
            Save(sound, Path.Combine(folder, $"{sound.Name.Replace('/', '_')}.wav"));
    }
}

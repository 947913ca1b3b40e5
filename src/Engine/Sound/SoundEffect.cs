namespace Engine;

/// <summary>A sound as its recipe: layers, the room it stands in, how loud it is.</summary>
public sealed class SoundEffect(string name) : Sound(name)
{
    /// <summary>Of what its takes differ by.</summary>
    private const double DriftShare = 0.4;

    private Recording?[] recordings = [];
    private int turn;

    public List<SoundLayer> Layers { get; } = [];
    public Room? Room { get; init; }

    /// <summary>Decibels pushed into saturation once all layers are together.</summary>
    public double Drive { get; init; }

    /// <summary>Decibels of its loudest tenth of a second, as an ear weighs them.</summary>
    public double Loudness { get; init; } = -22;

    /// <summary>Seconds of one round, without a seam; 0 for a sound that ends.</summary>
    public double Loop { get; init; }
    public bool IsStereo { get; init; }

    /// <summary>Versions that take turns, so that a repeated sound never repeats itself.</summary>
    public int Takes { get; init; } = 1;

    /// <summary>Semitones by which takes differ.</summary>
    public double Vary { get; init; } = 0.7;

    /// <summary>A take comes back soon where many are heard, but never quite as it was.</summary>
    internal override float Drift => Takes > 1 ? (float)Notes.Ratio(DriftShare * Vary * (turn * 0.382 % 1 * 2 - 1)) : 1;

    public override float Seconds => seconds > 0 ? seconds : seconds = (float)(Loop > 0 ? Loop : Layers.Max(layer => layer.End) + (Room?.Seconds ?? 0));
    private float seconds;

    internal Recording Render(int take = 0)
    {
        var length = Recording.Count(Seconds);
        var left = new float[length];
        var right = IsStereo ? new float[length] : left;
        var semitones = take == 0 ? 0 : Vary * (take * 0.618 % 1 * 2 - 1);
        var rendering = new Rendering(take * 977 + length, Notes.Ratio(semitones), Loop, left, right);
        foreach (var layer in Layers)
            layer.AddTo(rendering);
        if (Loop == 0)
            Room?.Apply(left, right);
        Finish.Apply(left, right, Drive, Loudness);
        return Loop > 0 ? new Recording(left, right) : Finish.Trim(left, right);
    }

    protected override void Make()
    {
        var made = new Recording?[Takes];
        recordings = made;
        for (var take = 0; take < Takes; take++)
            Volatile.Write(ref made[take], Workshop.Make($"{Name}, {take}", () => Render(take)));
    }

    /// <summary>The next take, or the first while the others are still being made.</summary>
    internal override ISamples? Take()
    {
        var made = recordings;
        return made.Length == 0 ? null : Volatile.Read(ref made[turn++ % made.Length]) ?? Volatile.Read(ref made[0]);
    }
}

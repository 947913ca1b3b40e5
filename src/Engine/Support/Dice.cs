namespace Engine;

/// <summary>
/// Two sources of chance: one for all that changes an outcome, one for looks and sounds.
/// A particle more never changes a battle.
/// </summary>
public sealed class Dice
{
    private Random random = new(0);

    public static Dice Game { get; } = new();
    public static Dice Looks { get; } = new();

    /// <summary>Between two ends, both included.</summary>
    public float Between(float low, float high) => low + (high - low) * random.NextSingle();

    /// <summary>A whole number without the upper end.</summary>
    public int Between(int low, int high) => high <= low ? low : random.Next(low, high);

    /// <summary>In a box, given by two corners.</summary>
    public Vector3 Between(Vector3 low, Vector3 high) => new(Between(low.X, high.X), Between(low.Y, high.Y), Between(low.Z, high.Z));

    /// <summary>From 0 up to, but never, 1.</summary>
    public float Share() => random.NextSingle();

    /// <summary>1 always hits, 0 never.</summary>
    public bool Hits(float chance) => random.NextSingle() < chance;

    public T Pick<T>(IReadOnlyList<T> from) => from[random.Next(from.Count)];

    public void Shuffle<T>(IList<T> list)
    {
        for (var last = list.Count - 1; last > 0; last--)
        {
            var other = random.Next(last + 1);
            (list[last], list[other]) = (list[other], list[last]);
        }
    }

    /// <summary>Within a circle of radius 1, evenly spread.</summary>
    public Vector2 InCircle()
    {
        var (sine, cosine) = MathF.SinCos(Between(0, MathF.Tau));
        return new Vector2(cosine, sine) * MathF.Sqrt(Share());
    }

    /// <summary>Within a sphere of radius 1, evenly spread.</summary>
    public Vector3 InSphere() => OnSphere() * MathF.Cbrt(Share());

    public Vector3 OnSphere()
    {
        var height = Between(-1f, 1f);
        var (sine, cosine) = MathF.SinCos(Between(0, MathF.Tau));
        var radius = MathF.Sqrt(1 - height * height);
        return new Vector3(cosine * radius, height, sine * radius);
    }

    internal static void Seed(int seed)
    {
        Game.random = new Random(seed);
        Looks.random = new Random(~seed);
    }
}

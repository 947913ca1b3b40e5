namespace Player;

/// <summary>How somebody plays, and what he does with what he earns.</summary>
internal sealed record Temper
{
    /// <summary>From this level on the idle one spends nothing for so many levels at a time.</summary>
    private const int IdleFrom = 4, IdleFor = 3;

    public static readonly Temper Modest = new();
    public static readonly Temper Careless = new() { Quickest = 0.4f, Slowest = 5, BacksOffAt = 0.3f, Keeps = 1 / 3f };
    public static readonly Temper Keen = new() { Slowest = 0.8f, TakesOffers = true };
    public static readonly Temper Idle = new() { IsIdle = true };

    public static readonly Dictionary<string, Temper> ByName = new()
    {
        ["modest"] = Modest, ["careless"] = Careless, ["keen"] = Keen, ["idle"] = Idle,
    };

    /// <summary>Seconds from what he sees to what he does. Each player has his own between them.</summary>
    public float Quickest { get; init; } = 0.2f;
    public float Slowest { get; init; } = 2.5f;

    /// <summary>Of the health of his weakest soldier.</summary>
    public float BacksOffAt { get; init; } = 0.45f;

    /// <summary>The share of his money that he lets lie.</summary>
    public float Keeps { get; init; }

    /// <summary>Watches an advertisement for whatever it brings.</summary>
    public bool TakesOffers { get; init; }

    /// <summary>The share of such players who must win each level within three tries.</summary>
    public float Needed { get; init; } = 0.95f;

    /// <summary>He must come to a wall, where the others must not.</summary>
    public bool IsIdle { get; init; }

    public float Reaction(int seed) => float.Lerp(Quickest, Slowest, new Random(seed).NextSingle());

    public bool Spends(int level) => !IsIdle || level < IdleFrom || level > IdleFrom && (level - IdleFrom) % IdleFor == 0;
}

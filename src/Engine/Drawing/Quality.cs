namespace Engine;

/// <summary>How much work a picture may be. The levels are known by name and can be switched at any time.</summary>
public sealed record Quality(string Name)
{
    public static readonly IReadOnlyList<Quality> Levels =
    [
        new("Low")
        {
            Shadow = 1024, SmoothEdges = true, Shading = Shading.Simple, Finest = Detail.Good, CrowdSize = 6, AllowsDepth = false, MostPixels = 930_000,
        },
        new("Medium") { Shadow = 1536, SoftShadows = true, Glow = true, SmoothEdges = true, CrowdSize = 4 },
        new("High") { Shadow = 2048, SoftShadows = true, Creases = true, Glow = true, SmoothEdges = true, CrowdSize = 8, Resolution = 1.5f },
    ];

    /// <summary>So many pixels are enough for a smooth picture.</summary>
    private const float ManyPixels = 2_600_000;

    private static int index = Levels.Count - 1;

    /// <summary>Of the current level.</summary>
    public static int Index
    {
        get => index;
        set => index = Math.Clamp(value, 0, Levels.Count - 1);
    }

    public static Quality Current => Levels[index];

    /// <summary>Pixels along each side of the shadow map.</summary>
    public int Shadow { get; init; }
    public bool SoftShadows { get; init; }

    /// <summary>A simpler one is for machines without a graphics card.</summary>
    public Shading Shading { get; init; }

    /// <summary>Shade between things that stand close.</summary>
    public bool Creases { get; init; }

    /// <summary>Bright things shine over their edges.</summary>
    public bool Glow { get; init; }
    public bool SmoothEdges { get; init; }

    /// <summary>Pixels drawn for each pixel of a small window, along each side. Large ones show no steps at edges, and cost enough.</summary>
    public float Resolution { get; init; } = 1;

    /// <summary>Of the world; a larger view is filled by stretching them. The interface stays as sharp as ever.</summary>
    public float MostPixels { get; init; } = float.MaxValue;

    /// <summary>For models of which few copies are in the picture. <see cref="CrowdSize"/> of them or more are drawn in the next coarser one.</summary>
    public Detail Finest { get; init; }
    public int CrowdSize { get; init; }

    /// <summary>Whether cameras may be asked for a picture of depths.</summary>
    public bool AllowsDepth { get; init; } = true;

    /// <summary>For pictures of few things, seen from near: all of them as fine as they are.</summary>
    internal Quality CloseUp => field ??= this with { Finest = Detail.Fine, CrowdSize = int.MaxValue };

    internal float ResolutionFor(int width, int height) =>
        MathF.Min(Math.Clamp(MathF.Sqrt(ManyPixels / width / height), 1, Resolution), MathF.Sqrt(MostPixels / width / height));

    internal Detail DetailFor(int copies) => copies < CrowdSize ? Finest : Finest + 1;
}

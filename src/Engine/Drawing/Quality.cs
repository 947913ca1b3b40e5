namespace Engine;

/// <summary>How much work a picture may be. The levels are known by name and can be switched at any time.</summary>
public sealed record Quality(string Name)
{
    public static readonly IReadOnlyList<Quality> Levels =
    [
        new("Low")
        {
            Shadow = 1024, Shading = Shading.Simple, CrowdTolerance = 2.6f, Coarsest = Detail.Coarse, HordeSize = CrowdSize,
            AllowsDepth = false, MostPixels = 930_000,
        },
        new("Medium") { Shadow = 1536, SoftShadows = true, Glow = true },
        new("High") { Shadow = 2048, SoftShadows = true, Creases = true, Glow = true, Resolution = 1.5f },
    ];

    /// <summary>So many pixels are enough for a smooth picture.</summary>
    private const float ManyPixels = 2_600_000;

    private const int CrowdSize = 8;

    /// <summary>Metres that the height of a picture shows of a battle.</summary>
    private const float UsualHeight = 28;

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

    /// <summary>Pixels drawn for each pixel of a small window, along each side. Large ones show no steps at edges, and cost enough.</summary>
    public float Resolution { get; init; } = 1;

    /// <summary>Of the world; a larger view is filled by stretching them. The interface stays as sharp as ever.</summary>
    public float MostPixels { get; init; } = float.MaxValue;

    /// <summary>Pixels by which the surface of a model may lie beside the place where its finest mesh has it.</summary>
    public float Tolerance { get; init; } = 0.9f;

    /// <summary>The same for models with many copies in the picture, none of which anybody looks at for long.</summary>
    public float CrowdTolerance { get; init; } = 1.9f;

    /// <summary>Coarser ones lose thin lines of paint.</summary>
    public Detail Coarsest { get; init; } = Detail.Fair;

    /// <summary>
    /// From so many in the picture on, those who are <see cref="Model.IsOneOfMany"/> get by with fewer triangles, and their shadows with very few.
    /// </summary>
    public int HordeSize { get; init; } = 16;

    /// <summary>Whether cameras may be asked for a picture of depths.</summary>
    public bool AllowsDepth { get; init; } = true;

    /// <summary>For pictures of few things, seen from near: all of them as fine as they are.</summary>
    internal Quality CloseUp => field ??= this with { Tolerance = 0, CrowdTolerance = 0 };

    internal float ResolutionFor(int width, int height) =>
        MathF.Min(Math.Clamp(MathF.Sqrt(ManyPixels / width / height), 1, Resolution), MathF.Sqrt(MostPixels / width / height));

    /// <summary>The coarsest one of which nobody sees that it is.</summary>
    internal Detail DetailFor(Model model, int copies, float pixelsPerMetre)
    {
        var metres = (copies < CrowdSize ? Tolerance : CrowdTolerance) / pixelsPerMetre;
        var detail = IsHorde(model, copies) ? Detail.Rough : Coarsest;
        while (Model.ToleranceOf(detail) > metres)
            detail--;
        return detail;
    }

    internal Detail ShadowFor(Model model, int copies) => IsHorde(model, copies) ? Detail.RoughShadow : Detail.Shadow;

    internal Detail UsualDetailFor(Model model, int copies)
    {
        var (width, height) = ((int)View.Size.X, (int)View.Size.Y);
        return DetailFor(model, copies, height * ResolutionFor(width, height) / UsualHeight);
    }

    private bool IsHorde(Model model, int copies) => model.IsOneOfMany && copies >= HordeSize;
}

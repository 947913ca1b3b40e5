using SkiaSharp;

namespace Engine;

/// <summary>Pixels by their name, painted when first needed. New pixels may replace them at any time.</summary>
public sealed class Picture(string name, Func<SKImage> paint) : IAsset
{
    private SKImage? image;

    /// <summary>Holds pixels that are already there.</summary>
    public Picture(string name, SKImage image) : this(name, () => image) { }

    public string Name { get; } = name;

    public SKImage Image
    {
        get => image ??= paint();
        set
        {
            image = value;
            Version++;
        }
    }

    /// <summary>Counts up with each new set of pixels.</summary>
    internal int Version { get; private set; }

    public override string ToString() => Name;
}

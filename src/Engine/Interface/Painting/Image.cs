using SkiaSharp;

namespace Engine;

/// <summary>A picture, as large as its rectangle allows.</summary>
public sealed class Image(IPicture? picture = null) : Painted, IContent
{
    public IPicture? Picture
    {
        get => picture;
        set
        {
            if (ReferenceEquals(picture, value))
                return;
            picture = value;
            Changed();
            SizeChanged();
        }
    }

    /// <summary>The part that is seen, from 0 to 1.</summary>
    public float Fill
    {
        get => fill;
        set => Set(ref fill, value);
    }
    private float fill = 1;

    public FillWay FillWay { get; init; }

    /// <summary>From 0, as it is, to 1, without any colour.</summary>
    public float Grey
    {
        get => grey;
        set => Set(ref grey, value);
    }
    private float grey;

    public bool IsMirrored { get; init; }

    /// <summary>Fills the rectangle, whatever its shape.</summary>
    public bool Stretches { get; init; }

    public float WantedWidth => picture?.Size.X ?? 0;

    public float WantedHeight(float width) => picture?.Size.Y ?? 0;

    protected override void Paint(SKCanvas canvas, SKRect room) => picture?.Draw(canvas, room);

    private void Set(ref float field, float value)
    {
        if (field == value)
            return;
        field = value;
        Changed();
    }
}

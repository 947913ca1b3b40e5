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
            if (Change(ref picture, value))
                SizeChanged();
        }
    }

    /// <summary>The part that is seen, from 0 to 1.</summary>
    public float Fill
    {
        get => fill;
        set => Change(ref fill, Math.Clamp(value, 0, 1));
    }
    private float fill = 1;

    public FillWay FillWay { get; init; }

    /// <summary>From 0, as it is, to 1, without any colour.</summary>
    public float Grey
    {
        get => grey;
        set => Change(ref grey, value);
    }
    private float grey;

    public bool IsMirrored { get; init; }

    /// <summary>Fills the rectangle, whatever its shape.</summary>
    public bool Stretches { get; init; }

    public float WantedWidth => picture?.Size.X ?? 0;

    public float WantedHeight(float width) => picture?.Size.Y ?? 0;

    /// <summary>Takes the picture's own size.</summary>
    public void TakeNaturalSize() => Rect.Size = picture?.Size ?? Vector2.Zero;

    protected override float Bleed => picture?.Bleed ?? 0;

    protected override bool IsMoving => picture is { IsMoving: true };

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        if (picture is null || fill <= 0)
            return;
        canvas.Save();
        if (Rect.IsTurned && (picture.ShowsTheWay || fill < 1 && FillWay != FillWay.Round))
            canvas.Scale(-1, 1, room.MidX, room.MidY);
        if (fill < 1 && picture is not IPartialPicture)
            FillShape.Clip(canvas, room, fill, FillWay);
        if (IsMirrored)
            canvas.Scale(-1, 1, room.MidX, room.MidY);
        if (grey > 0)
        {
            using var filter = GreyFilter(grey);
            using var paint = new SKPaint { ColorFilter = filter };
            canvas.SaveLayer(SKRect.Inflate(room, Bleed, Bleed), paint);
        }
        var place = Stretches || picture.Size == Vector2.Zero ? room : room.AspectFit(new SKSize(picture.Size.X, picture.Size.Y));
        if (picture is IPartialPicture partial)
            partial.Draw(canvas, place, fill);
        else
            picture.Draw(canvas, place);
        if (grey > 0)
            canvas.Restore();
        canvas.Restore();
    }

    private static SKColorFilter GreyFilter(float share)
    {
        var red = 0.3f * share;
        var green = 0.59f * share;
        var blue = 0.11f * share;
        var own = 1 - share;
        return SKColorFilter.CreateColorMatrix(
        [
            red + own, green, blue, 0, 0,
            red, green + own, blue, 0, 0,
            red, green, blue + own, 0, 0,
            0, 0, 0, 1, 0,
        ]);
    }
}

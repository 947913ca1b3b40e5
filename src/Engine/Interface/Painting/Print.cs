using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture of something that looks the same for a while. It is taken at the pixel size in which it is shown,
/// so it is as sharp as the thing itself; while the thing moves, turns or grows, the same picture does.
/// </summary>
internal sealed class Print(IPrinted thing)
{
    private const float Hair = 0.01f; // pixels; less cannot be seen
    private const int Restless = 3; // frames between two looks of something that is not worth a picture

    private SKImage? image;
    private Matrix3x2 takenAt, shownAt;
    private SKPoint corner;
    private ulong look;
    private long changedIn = -Restless;

    /// <summary>The frame in which it was last seen.</summary>
    public long ShownIn { get; private set; }

    /// <summary>It is on the list of <see cref="Prints"/>.</summary>
    public bool IsKept { get; set; }

    /// <param name="room">all that it paints, in its own units</param>
    public void Show(SKCanvas canvas, ulong newLook, SKRect room, in Matrix3x2 place, Tint tint)
    {
        if (Prints.IsTaking)
        {
            if (image is not null && newLook == look && IsExact(place, out _))
                Lay(canvas, place, tint);
            else
                PaintDirectly(canvas, room, place, tint);
            return;
        }
        var rests = place == shownAt && ShownIn == Prints.Frame - 1;
        shownAt = place;
        ShownIn = Prints.Frame;
        if (newLook != look)
        {
            var isRestless = Prints.Frame - changedIn < Restless;
            look = newLook;
            changedIn = Prints.Frame;
            Drop();
            if (isRestless)
            {
                PaintDirectly(canvas, room, place, tint);
                return;
            }
        }
        if (image is null)
            Take(canvas, room, rests ? place : Prints.Upright(place));
        else if (rests && !IsExact(place, out _) && Prints.MayRetake())
            Take(canvas, room, place);
        if (image is null || IsDistorted(canvas, room, place))
            PaintDirectly(canvas, room, place, tint);
        else
            Lay(canvas, place, tint);
    }

    public void Drop()
    {
        image?.Dispose();
        image = null;
    }

    private void Lay(SKCanvas canvas, in Matrix3x2 place, Tint tint)
    {
        if (IsExact(place, out var shift))
        {
            canvas.SetMatrix(SKMatrix.Identity);
            canvas.DrawImage(image, corner.X + shift.X, corner.Y + shift.Y, Prints.Exact, tint.ToPaint());
            return;
        }
        Matrix3x2.Invert(takenAt, out var back);
        canvas.SetMatrix((back * place).ToSk());
        canvas.DrawImage(image, corner.X, corner.Y, Prints.Smooth, tint.ToPaint());
    }

    /// <summary>Can its pixels be laid down as they are, only somewhere else?</summary>
    private bool IsExact(in Matrix3x2 place, out Vector2 shift)
    {
        var moved = place.Translation - takenAt.Translation;
        shift = new Vector2(MathF.Round(moved.X), MathF.Round(moved.Y));
        return Vector2.Distance(moved, shift) < Hair
            && MathF.Abs(place.M11 - takenAt.M11) + MathF.Abs(place.M12 - takenAt.M12) < 1e-4f
            && MathF.Abs(place.M21 - takenAt.M21) + MathF.Abs(place.M22 - takenAt.M22) < 1e-4f;
    }

    /// <summary>
    /// Of a turned picture that is wider or higher than the screen, the painting library takes wrong corners at some angles: beams of light break or flicker.
    /// </summary>
    private static bool IsDistorted(SKCanvas canvas, SKRect room, in Matrix3x2 place)
    {
        if (place.M12 == 0)
            return false;
        var (shown, screen) = (place.ToSk().MapRect(room), canvas.DeviceClipBounds);
        return shown.Left <= screen.Left && shown.Right >= screen.Right || shown.Top <= screen.Top && shown.Bottom >= screen.Bottom;
    }

    private void Take(SKCanvas canvas, SKRect room, in Matrix3x2 place)
    {
        var area = SKRectI.Ceiling(place.ToSk().MapRect(room), outwards: true);
        if (Prints.NewSurface(canvas, area.Size) is not { } surface)
            return;
        using (surface)
        {
            var shifted = place * Matrix3x2.CreateTranslation(-area.Left, -area.Top);
            surface.Canvas.Clear(SKColors.Transparent);
            Prints.IsTaking = true;
            thing.PaintAt(surface.Canvas, shifted);
            Prints.IsTaking = false;
            Drop();
            image = surface.Snapshot();
        }
        takenAt = place;
        corner = new SKPoint(area.Left, area.Top);
        Prints.Keep(this);
    }

    private void PaintDirectly(SKCanvas canvas, SKRect room, in Matrix3x2 place, Tint tint)
    {
        var paint = tint.ToPaint();
        if (paint is not null)
        {
            canvas.SetMatrix(place.ToSk());
            canvas.SaveLayer(room, paint);
        }
        thing.PaintAt(canvas, place);
        if (paint is not null)
            canvas.Restore();
    }
}

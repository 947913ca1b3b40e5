using SkiaSharp;

namespace Engine;

/// <summary>The part of a rectangle that a filling image shows.</summary>
internal static class FillShape
{
    public static void Clip(SKCanvas canvas, SKRect room, float share, FillWay way)
    {
        if (way == FillWay.Round)
        {
            using var slice = Slice(room, share);
            canvas.ClipPath(slice, antialias: true);
            return;
        }
        canvas.ClipRect(way switch
        {
            FillWay.Right => room with { Left = room.Right - room.Width * share },
            FillWay.Top => room with { Bottom = room.Top + room.Height * share },
            FillWay.Bottom => room with { Top = room.Bottom - room.Height * share },
            _ => room with { Right = room.Left + room.Width * share },
        }, antialias: true);
    }

    /// <summary>Clockwise from the top, and far enough out to reach the corners.</summary>
    private static SKPath Slice(SKRect room, float share)
    {
        var reach = (room.Width + room.Height) / 2;
        using var builder = new SKPathBuilder();
        builder.MoveTo(room.MidX, room.MidY);
        builder.ArcTo(SKRect.Inflate(new SKRect(room.MidX, room.MidY, room.MidX, room.MidY), reach, reach), -90, share * 360, false);
        builder.Close();
        return builder.Detach();
    }
}

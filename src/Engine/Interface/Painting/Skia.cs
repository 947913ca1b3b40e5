using SkiaSharp;

namespace Engine;

/// <summary>From our colours and places to the painting library's.</summary>
public static class Skia
{
    public static SKColor ToSk(this Colour colour) =>
        new(Byte(colour.Red), Byte(colour.Green), Byte(colour.Blue), Byte(colour.Alpha));

    internal static SKMatrix ToSk(this in Matrix3x2 place) =>
        new(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1);

    internal static Matrix3x2 ToNumerics(this in SKMatrix place) =>
        new(place.ScaleX, place.SkewY, place.SkewX, place.ScaleY, place.TransX, place.TransY);

    private static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}

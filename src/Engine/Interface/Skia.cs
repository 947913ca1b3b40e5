using SkiaSharp;

namespace Engine;

/// <summary>From our colours and points to the painting library's.</summary>
public static class Skia
{
    public static SKColor ToSk(this Colour colour) =>
        new(Byte(colour.Red), Byte(colour.Green), Byte(colour.Blue), Byte(colour.Alpha));

    private static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}

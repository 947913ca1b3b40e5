namespace Engine;

/// <summary>A colour as seen on the screen, each part from 0 to 1. A number such as 0xFFC02E is one too, without any transparency.</summary>
public readonly record struct Colour(float Red, float Green, float Blue, float Alpha = 1)
{
    public static readonly Colour White = new(1, 1, 1);

    public static implicit operator Colour(uint hex) => new((hex >> 16 & 255) / 255f, (hex >> 8 & 255) / 255f, (hex & 255) / 255f);

    /// <summary>As tags in texts have it: #FFC02E.</summary>
    public string ToHex() => $"#{ToByte(Red):X2}{ToByte(Green):X2}{ToByte(Blue):X2}";

    public Vector3 Rgb => new(Red, Green, Blue);

    public Colour Fade(float alpha) => this with { Alpha = alpha };

    public static Colour Lerp(Colour from, Colour to, float share) => new(
        float.Lerp(from.Red, to.Red, share), float.Lerp(from.Green, to.Green, share),
        float.Lerp(from.Blue, to.Blue, share), float.Lerp(from.Alpha, to.Alpha, share));

    private static byte ToByte(float part) => (byte)MathF.Round(Math.Clamp(part, 0, 1) * 255);
}

using SkiaSharp;

namespace Engine;

/// <summary>Every <see cref="Puff"/> as a small picture without colour, for particles in the interface.</summary>
internal static class PuffStamps
{
    private const int Side = 64;

    private static readonly SKImage?[] stamps = new SKImage?[Enum.GetValues<Puff>().Length];

    public static SKImage Of(Puff kind) => stamps[(int)kind] ??= Make(kind);

    private static SKImage Make(Puff kind)
    {
        var ink = new byte[Side * Side];
        for (var i = 0; i < ink.Length; i++)
            ink[i] = (byte)(255 * Math.Clamp(Ink(kind, (i % Side + 0.5f) / Side * 2 - 1, 1 - (i / Side + 0.5f) / Side * 2), 0, 1));
        return SKImage.FromPixelCopy(new SKImageInfo(Side, Side, SKColorType.Alpha8, SKAlphaType.Premul), ink);
    }

    /// <summary>How strong it is at a point from −1 to 1, y up.</summary>
    private static float Ink(Puff kind, float x, float y)
    {
        var radius = MathF.Sqrt(x * x + y * y);
        var (wide, high) = (MathF.Abs(x), MathF.Abs(y));
        return kind switch
        {
            Puff.Glow or Puff.Lightning => MathF.Pow(MathF.Max(0, 1 - radius), 2),
            Puff.Tracer => Within(1, 0.8f, wide) * Within(1, 0.4f, high) * (0.2f + 0.8f * (y + 1) / 2),
            Puff.Ring => Within(0.1f, 0.1f, MathF.Abs(radius - 0.86f)),
            Puff.Circle => Within(1, 0.06f, radius) * (radius > 0.86f ? 1 : 0.16f),
            Puff.Sparkle => Within(1, 0.35f, MathF.Pow(wide, 0.55f) + MathF.Pow(high, 0.55f)),
            Puff.Plus => Within(0.06f, 0.1f, MathF.Min(MathF.Max(wide - 0.9f, high - 0.3f), MathF.Max(high - 0.9f, wide - 0.3f))),
            Puff.Chip => Within(0.94f, 0.08f, MathF.Max(wide, high)),
            Puff.Bubble => Within(1, 0.08f, radius) * (radius > 0.8f ? 1 : 0.4f),
            Puff.Arrow => Within(0.06f, 0.1f, MathF.Max(MathF.Abs(y + wide * 0.9f - 0.35f) - 0.3f, wide - 0.85f)),
            _ => Within(1, 0.65f, radius),
        };
    }

    /// <summary>From 1 inside an edge to 0 outside it.</summary>
    private static float Within(float edge, float soft, float at) => Math.Clamp((edge - at) / soft, 0, 1);
}

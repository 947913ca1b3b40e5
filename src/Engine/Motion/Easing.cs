namespace Engine;

public static class Easing
{
    /// <summary>How far a "back" swings beyond the end: a tenth of the way.</summary>
    private const float Swing = 1.70158f, HalfSwing = Swing * 1.525f;

    /// <summary>The eased share of the way at a share of the time.</summary>
    public static float At(this Ease ease, float share) => ease switch
    {
        Ease.InSine => 1 - MathF.Cos(share * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(share * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(share * MathF.PI)) / 2,
        Ease.InQuad => share * share,
        Ease.OutQuad => Out(Ease.InQuad, share),
        Ease.InOutQuad => InOut(Ease.InQuad, share),
        Ease.InCubic => share * share * share,
        Ease.OutCubic => Out(Ease.InCubic, share),
        Ease.InOutCubic => InOut(Ease.InCubic, share),
        Ease.InBack => Back(share, Swing),
        Ease.OutBack => 1 - Back(1 - share, Swing),
        Ease.InOutBack => share < 0.5f ? Back(share * 2, HalfSwing) / 2 : 1 - Back(2 - share * 2, HalfSwing) / 2,
        _ => share,
    };

    private static float Out(Ease mirrored, float share) => 1 - mirrored.At(1 - share);

    private static float InOut(Ease half, float share) => share < 0.5f ? half.At(share * 2) / 2 : 1 - half.At(2 - share * 2) / 2;

    private static float Back(float share, float swing) => share * share * ((swing + 1) * share - swing);
}

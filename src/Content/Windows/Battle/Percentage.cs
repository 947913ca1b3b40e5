namespace Content;

/// <summary>Shares as texts, each made once: some are counted up frame by frame.</summary>
internal static class Percentage
{
    /// <summary>Makes up for what single precision loses, as two of ten would show 19 %.</summary>
    private const float Lost = 0.001f;

    private static readonly string?[] texts = new string?[101];

    /// <summary>Whole percents, never rounded up: all of it is only all of it.</summary>
    public static int Of(float share) => (int)(share * 100 + Lost);

    public static string Text(float share)
    {
        var percents = Math.Clamp(Of(share), 0, 100);
        return texts[percents] ??= $"{percents}%";
    }
}

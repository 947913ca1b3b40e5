using System.Globalization;

namespace Game;

/// <summary>Short texts for large numbers: 999, 1.5K, 2M.</summary>
public static class NumberConvertationService
{
    private const float K_COUNT = 1_000, M_COUNT = 1_000_000, B_COUNT = 1_000_000_000;

    public static string Short(int number) => (float)number switch // so that one less than a thousand million is 1B
    {
        < K_COUNT => number.ToString(CultureInfo.InvariantCulture),
        >= B_COUNT => Format(number / B_COUNT, "B"),
        >= M_COUNT => Format(number / M_COUNT, "M"),
        _ => Format(number / K_COUNT, "K"),
    };

    /// <summary>Never more than there is: what is beyond the first decimal is cut off.</summary>
    public static string Format(float count, string letter) => (MathF.Floor(count * 10) / 10).ToString("0.#", PlexaController.Numbers) + letter;
}

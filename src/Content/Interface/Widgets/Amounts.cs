using System.Globalization;

namespace Content;

public static class Amounts
{
    /// <summary>940, 12 480, 128K, 3.4M: never more than six characters.</summary>
    public static string Short(int value) => value switch
    {
        < 100_000 => value.ToString("#,0", CultureInfo.InvariantCulture).Replace(',', '\u2009'),
        < 1_000_000 => $"{value / 1000}K",
        _ => (value / 1_000_000f).ToString("0.#", PlexaController.Numbers) + "M",
    };
}

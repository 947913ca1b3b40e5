using System.Globalization;

namespace Game;

/// <summary>How sums of money and the like are written.</summary>
public static class Amount
{
    private static readonly NumberFormatInfo grouped = new() { NumberGroupSeparator = "\u2009" };

    /// <summary>12 480, with a thin space.</summary>
    public static string Text(int value) => value.ToString("#,0", grouped);
}

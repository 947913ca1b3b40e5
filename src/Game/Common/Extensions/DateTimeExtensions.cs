using System.Globalization;

namespace Game;

public static class DateTimeExtensions
{
    /// <summary>The form in which dates are stored.</summary>
    public static string ToBinaryString(this DateTime dateTime) => dateTime.ToBinary().ToString(CultureInfo.InvariantCulture);
}

using System.Globalization;
using System.Text;

namespace Game;

public static class TimeConvertExtensions
{
    private static readonly StringBuilder stringBuilder = new();

    private static readonly (TimeConvert Unit, string Letter, Func<TimeSpan, double> Total, Func<TimeSpan, int> Part)[] units =
    [
        (TimeConvert.Days, "d", span => span.TotalDays, span => span.Days),
        (TimeConvert.Hours, "h", span => span.TotalHours, span => span.Hours),
        (TimeConvert.Minutes, "m", span => span.TotalMinutes, span => span.Minutes),
        (TimeConvert.Seconds, "s", span => span.TotalSeconds, span => span.Seconds),
        (TimeConvert.Milliseconds, "ms", span => span.TotalMilliseconds, span => span.Milliseconds),
    ];

    public static string ToTimeFormat(this float seconds, TimeConvert convertType = TimeConvert.All, bool useLetters = false, char separator = ':') =>
        ((double)seconds).ToTimeFormat(convertType, useLetters, separator);

    public static string ToTimeFormat(this double seconds, TimeConvert convertType = TimeConvert.All, bool useLetters = false, char separator = ':') =>
        TimeSpan.FromMilliseconds(Math.Round(seconds * 1000)).ToTimeFormat(convertType, useLetters, separator);

    /// <param name="totalsValues">Units that show the whole span: 62:05 instead of 02:05.</param>
    public static string ToTimeFormat(this TimeSpan span, TimeConvert convertType = TimeConvert.All, bool useLetters = false, char separator = ':',
        TimeConvert totalsValues = TimeConvert.None)
    {
        stringBuilder.Clear();
        foreach (var (unit, letter, total, part) in units)
        {
            if (!convertType.HasFlag(unit))
                continue;
            var value = totalsValues.HasFlag(unit) ? (int)total(span) : part(span);
            stringBuilder.Append(value.ToString("D2", CultureInfo.InvariantCulture)).Append(useLetters ? letter : "").Append(separator);
        }
        return stringBuilder.ToString().TrimEnd(separator);
    }
}

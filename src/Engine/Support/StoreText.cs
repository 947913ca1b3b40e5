using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Stored values as text: a line for each, with its kind, key and value, and a last line that tells whether all are there.</summary>
internal static class StoreText
{
    private const char Gap = '\t';
    private const string LastWord = "values";

    private static readonly (string Plain, string Written)[] signs = [("\\", "\\\\"), ("\t", "\\t"), ("\n", "\\n"), ("\r", "\\r")];

    public static string Write(Dictionary<string, object> values)
    {
        var text = new StringBuilder();
        foreach (var (key, value) in values.OrderBy(static pair => pair.Key, StringComparer.Ordinal))
        {
            var (kind, written) = value switch
            {
                int whole => ("int", whole.ToString(CultureInfo.InvariantCulture)),
                float number => ("float", number.ToString(CultureInfo.InvariantCulture)),
                _ => ("text", Escape((string)value)),
            };
            text.Append(kind).Append(Gap).Append(Escape(key)).Append(Gap).Append(written).Append('\n');
        }
        return text.Append(CultureInfo.InvariantCulture, $"{values.Count} {LastWord}\n").ToString();
    }

    /// <summary>Null for a text that is cut off or broken in any place.</summary>
    public static Dictionary<string, object>? Read(string text)
    {
        var lines = text.Split('\n');
        if (lines.Length < 2 || lines[^2] != string.Create(CultureInfo.InvariantCulture, $"{lines.Length - 2} {LastWord}"))
            return null;
        var values = new Dictionary<string, object>(lines.Length);
        foreach (var line in lines.AsSpan(0, lines.Length - 2))
        {
            if (line.Split(Gap) is not [var kind, var key, var written] || ReadValue(kind, written) is not { } value)
                return null;
            values[Unescape(key)] = value;
        }
        return values;
    }

    private static object? ReadValue(string kind, string written) => kind switch
    {
        "int" when int.TryParse(written, CultureInfo.InvariantCulture, out var whole) => whole,
        "float" when float.TryParse(written, CultureInfo.InvariantCulture, out var number) => number,
        "text" => Unescape(written),
        _ => null,
    };

    private static string Escape(string plain)
    {
        foreach (var (sign, written) in signs)
            plain = plain.Replace(sign, written);
        return plain;
    }

    private static string Unescape(string written)
    {
        if (!written.Contains('\\'))
            return written;
        var plain = new StringBuilder(written.Length);
        for (var i = 0; i < written.Length; i++)
        {
            plain.Append(written[i] != '\\' || i + 1 == written.Length ? written[i] : written[++i] switch
            {
                't' => '\t',
                'n' => '\n',
                'r' => '\r',
                var other => other,
            });
        }
        return plain.ToString();
    }
}

using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>Stored values as text: a line for each, with its kind, key and value, and a last line by which any damage shows.</summary>
internal static class StoreText
{
    private const char Gap = '\t';
    private const int OldSealLength = 2 * SHA256.HashSizeInBytes + 1;

    private static readonly (string Plain, string Written)[] signs = [("\\", "\\\\"), ("\t", "\\t"), ("\n", "\\n"), ("\r", "\\r")];

    /// <summary>Into a stream that is used again and again, as a year's player has a lot to remember.</summary>
    public static void Write(KeyValuePair<string, StoredValue>[] values, MemoryStream into)
    {
        Array.Sort(values, static (one, other) => string.CompareOrdinal(one.Key, other.Key));
        into.SetLength(0);
        using (var lines = new StreamWriter(into, leaveOpen: true) { NewLine = "\n" })
        {
            foreach (var (key, value) in values)
                lines.WriteLine($"{value.Kind}{Gap}{Escape(key)}{Gap}{Escape(value.ToString())}");
        }
        into.Write(Seal(into.GetBuffer().AsSpan(0, (int)into.Length)));
    }

    /// <summary>Null for a text that is damaged in any place.</summary>
    public static Dictionary<string, StoredValue>? Read(ReadOnlySpan<byte> text)
    {
        if (text.Length == 0)
            return null;
        var end = text[..^1].LastIndexOf((byte)'\n') + 1;
        var lines = text[..end];
        var seal = text[end..];
        if (!seal.SequenceEqual(seal.Length == OldSealLength ? OldSeal(lines) : Seal(lines)))
            return null;
        var values = new Dictionary<string, StoredValue>();
        foreach (var line in Encoding.UTF8.GetString(lines).Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            if (line.Split(Gap) is not [var kind, var key, var written] || ReadValue(kind, written) is not { } value)
                return null;
            values[Unescape(key)] = value;
        }
        return values;
    }

    private static byte[] Seal(ReadOnlySpan<byte> lines) => Encoding.UTF8.GetBytes($"{Checksum.Of(lines):X8}\n");

    /// <summary>Of games saved before. New ones do without: a start would wait for the system's cryptography to load.</summary>
    private static byte[] OldSeal(ReadOnlySpan<byte> lines) => Encoding.UTF8.GetBytes($"{Convert.ToHexString(SHA256.HashData(lines))}\n");

    private static StoredValue? ReadValue(string kind, string written) => kind switch
    {
        nameof(StoredKind.Whole) when int.TryParse(written, CultureInfo.InvariantCulture, out var whole) => whole,
        nameof(StoredKind.Number) when float.TryParse(written, CultureInfo.InvariantCulture, out var number) => number,
        nameof(StoredKind.Text) => Unescape(written),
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

using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text;

namespace Game;

public static class StringExtensions
{
    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? text) => string.IsNullOrEmpty(text);

    /// <summary>0 for what is no number.</summary>
    public static int ToInt(this string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>0 for what is no number.</summary>
    public static float ToFloat(this string text) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>The date that <see cref="DateTimeExtensions.ToBinaryString"/> wrote.</summary>
    public static DateTime ToDateTime(this string? text) => DateTime.FromBinary(text is null ? 0 : long.Parse(text, CultureInfo.InvariantCulture));

    public static string ToSnakeCase(this object value) => value.ToString()!.ToSnakeCase();

    /// <summary>
    /// HelloWorld becomes hello_world, Tower2Fire tower_2_fire. After a space, dash or point nothing more is parted.
    /// Saves and remote records are found by the exact result.
    /// </summary>
    public static string ToSnakeCase(this string text)
    {
        text = text.Trim();
        var result = new StringBuilder(text.Length + 8);
        var isParted = false;
        for (var i = 0; i < text.Length; i++)
        {
            var letter = text[i];
            if (char.IsWhiteSpace(letter) || letter is '-' or '.')
            {
                isParted = true;
                result.Append('_');
                continue;
            }
            if (i > 0 && !isParted && StartsWord(letter, text[i - 1]))
                result.Append('_');
            result.Append(letter);
        }
        return result.ToString().ToLowerInvariant();

        static bool StartsWord(char letter, char before) =>
            char.IsUpper(letter) || (char.IsNumber(letter) ? !char.IsNumber(before) : letter != '_' && char.IsNumber(before));
    }

    public static bool IsSnakeCase(this string text)
    {
        for (var i = 0; i < text.Length; i++)
        {
            var letter = text[i];
            if (letter is '-' or '.' || char.IsUpper(letter) || char.IsWhiteSpace(letter))
                return false;
            if (i == 0)
                continue;
            var before = text[i - 1];
            if (char.IsNumber(letter) ? !char.IsNumber(before) && before != '_' : letter != '_' && char.IsNumber(before))
                return false;
        }
        return true;
    }

    public static bool IsPascalCase(this string text) => !char.IsLower(text[0]) && !text.Contains('_') && !text.Contains(' ');

    public static string ToPascalCase(this string text) => string.Concat(
        text.Trim().Split(['_', ' '], StringSplitOptions.RemoveEmptyEntries)
            .Select(word => char.ToUpperInvariant(word[0]) + word[1..].ToLowerInvariant()));
}

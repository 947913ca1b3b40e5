using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>How scripts run and where their lines may break.</summary>
internal static class Writing
{
    /// <summary>What never begins a line, and what never ends one.</summary>
    private const string Followers = "、。，．：；？！）」』】》〉”’…ー々ぁぃぅぇぉっゃゅょゎ%!?,.:;)", Leaders = "（「『【《〈“‘(";

    /// <summary>
    /// Chinese and Japanese lines break between any two signs, with no space there. But a number keeps what it counts,
    /// and a word in katakana stays whole, as others do.
    /// </summary>
    public static bool MayBreakBetween(char last, char next) =>
        (IsSign(last) || IsSign(next)) && !Followers.Contains(next) && !Leaders.Contains(last)
        && !char.IsAsciiDigit(last) && !(IsKatakana(last) && IsKatakana(next));

    /// <summary>Null for numbers, signs and pictures.</summary>
    public static bool? IsRightToLeft(string text)
    {
        foreach (var letter in text)
        {
            if (letter is >= '\u0590' and <= '\u08FF' or >= '\uFB1D' and <= '\uFDFF' or >= '\uFE70' and <= '\uFEFC')
                return true;
            if (char.IsLetter(letter))
                return false;
        }
        return null;
    }

    /// <summary>Gives each word its direction; numbers, signs and pictures follow the word before them. True if any runs from right to left.</summary>
    public static bool Direct(List<Word> words)
    {
        var directions = words.ConvertAll(static word => IsRightToLeft(word.Text));
        if (!directions.Contains(true))
            return false;
        var last = directions.Find(static direction => direction is not null) == true;
        for (var i = 0; i < words.Count; i++)
            words[i] = words[i] with { IsRightToLeft = last = directions[i] ?? last };
        return true;
    }

    /// <summary>Signs and brackets alone are turned with the text around them. Numbers never are.</summary>
    public static bool TurnsWithItsWord(ReadOnlySpan<char> piece)
    {
        foreach (var letter in piece)
        {
            if (char.IsLetterOrDigit(letter))
                return false;
        }
        return true;
    }

    /// <summary>Marks that sit on the letter before them, and joiners, must come from its font.</summary>
    public static bool ClingsToLast(Rune letter) => Rune.GetUnicodeCategory(letter)
        is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.EnclosingMark or UnicodeCategory.Format;

    private static bool IsSign(char letter) =>
        letter is >= '\u3000' and <= '\u30FF' or >= '\u3400' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF01' and <= '\uFF5E';

    private static bool IsKatakana(char letter) => letter is >= '\u30A1' and <= '\u30FC';
}

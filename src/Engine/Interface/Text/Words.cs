using System.Globalization;

namespace Engine;

/// <summary>Reads a text with tags. What is no tag that we know stands as it is written.</summary>
internal ref struct Words
{
    private readonly List<Word> words;
    private readonly string text;
    private TextMark mark = TextMark.None;

    /// <summary>The letters of a word whose others are hidden, and their mark.</summary>
    private string seen = "";
    private TextMark seenMark;

    private char last;
    private bool hasSpace, mayBreak, mustBreak;

    private Words(string text, List<Word> words) => (this.text, this.words) = (text, words);

    public static void Read(string text, List<Word> into) => new Words(text, into).Read();

    private void Read()
    {
        var start = 0;
        for (var i = 0; i < text.Length; i++)
        {
            var letter = text[i];
            if (letter == '<' && text.IndexOf('>', i) is var end and > 0 && Obeys(text.AsSpan(i + 1, end - i - 1), start, i))
            {
                i = end;
                start = end + 1;
                continue;
            }
            if (letter is ' ' or '\n')
            {
                Add(start, i);
                start = i + 1;
                hasSpace |= letter == ' ';
                mustBreak |= letter == '\n';
                mayBreak = true;
            }
            else if (Writing.MayBreakBetween(last, letter))
            {
                Add(start, i);
                start = i;
                mayBreak = true;
            }
            last = letter;
        }
        Add(start, text.Length);
        if (mustBreak)
            Put(new Word("", mark));
    }

    private void Add(int start, int end)
    {
        if (end <= start && seen.Length == 0)
            return;
        var isWhole = seen.Length == 0;
        var (piece, itsMark) = (seen + text[start..end], isWhole ? mark : seenMark);
        Put(new Word(itsMark.IsUpper ? piece.ToUpperInvariant() : piece, itsMark) { Seen = isWhole ? null : seen.Length });
        seen = "";
    }

    private void Put(Word word)
    {
        words.Add(word with { HasSpaceBefore = hasSpace, MayBreak = mayBreak, MustBreak = mustBreak });
        hasSpace = mayBreak = mustBreak = false;
    }

    /// <summary>Adds what stands before the tag and does what it says. False if it is no tag.</summary>
    private bool Obeys(ReadOnlySpan<char> tag, int start, int end)
    {
        var equals = tag.IndexOf('=');
        var name = equals < 0 ? tag : tag[..equals];
        var value = equals < 0 ? default : tag[(equals + 1)..].Trim('"');
        var next = mark;
        switch (name)
        {
            case "color" when ReadColour(value) is { } colour:
                next = mark with { Colour = colour.Fade(1), Alpha = colour.Alpha };
                break;
            case "/color":
                next = mark with { Colour = null };
                break;
            case "alpha" when value.Length == 3 && int.TryParse(value[1..], NumberStyles.HexNumber, null, out var alpha):
                next = mark with { Alpha = alpha / 255f };
                if (alpha > 0 || mark.Alpha == 0 || end <= start)
                    break;
                (seen, seenMark, mark) = (text[start..end], mark, next);
                return true;
            case "/alpha":
                next = mark with { Alpha = 1 };
                break;
            case "size" when value.EndsWith("%") && float.TryParse(value[..^1], CultureInfo.InvariantCulture, out var percent):
                next = mark with { Size = percent / 100 };
                break;
            case "/size":
                next = mark with { Size = 1 };
                break;
            case "uppercase" or "/uppercase":
                next = mark with { IsUpper = name[0] != '/' };
                break;
            case "b" or "/b" or "i" or "/i":
                break; // all our fonts are bold, and none is slanted
            case "br":
                Add(start, end);
                mustBreak = true;
                return true;
            case "sprite" when Assets.Find<IPicture>($"Icons/{value}") is { } picture:
                Add(start, end);
                Put(new Word("", mark, picture));
                return true;
            default:
                return false;
        }
        Add(start, end);
        mark = next;
        return true;
    }

    private static Colour? ReadColour(ReadOnlySpan<char> value) => value switch
    {
        "white" => Colour.White,
        "black" => 0x000000,
        "red" => 0xE63A32,
        "green" => 0x4FB52C,
        "blue" => 0x2A93EE,
        "yellow" => 0xFFC933,
        "orange" => 0xF4692A,
        "purple" => 0x9443E0,
        ['#', .. { Length: 6 } digits] when uint.TryParse(digits, NumberStyles.HexNumber, null, out var rgb) => rgb,
        ['#', .. { Length: 8 } digits] when uint.TryParse(digits, NumberStyles.HexNumber, null, out var rgba) =>
            ((Colour)(rgba >> 8)).Fade((rgba & 255) / 255f),
        _ => null,
    };
}

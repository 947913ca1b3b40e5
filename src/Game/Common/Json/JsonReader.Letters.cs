using System.Globalization;
using System.Text;

namespace Game;

/// <summary>Brackets, keys, texts and bare words.</summary>
internal sealed partial class JsonReader
{
    /// <summary>Calls for each member or element between two brackets.</summary>
    private void Walk(char open, char close, Action member)
    {
        Expect(open);
        if (++depth > Deepest)
            throw Fault("there are too many brackets in one another");
        if (Next() == close)
        {
            at++;
            depth--;
            return;
        }
        while (true)
        {
            member();
            if (Next() == close)
                break;
            Expect(',');
        }
        at++;
        depth--;
    }

    private string Key()
    {
        var key = Next() == '"' ? Letters() : Word();
        Expect(':');
        return key;
    }

    private string Letters()
    {
        Expect('"');
        var start = at;
        var length = text.AsSpan(at).IndexOfAny('"', '\\');
        at = length < 0 ? text.Length : at + length;
        if (at < text.Length && text[at] == '"')
            return text[start..at++];
        var letters = new StringBuilder(text, start, at - start, 64);
        while (true)
        {
            if (at >= text.Length)
                throw Fault("a text has no end");
            var letter = text[at++];
            if (letter == '"')
                return letters.ToString();
            letters.Append(letter == '\\' ? Escaped() : letter);
        }
    }

    private char Escaped()
    {
        if (at >= text.Length)
            throw Fault("a text has no end");
        switch (text[at++])
        {
            case 'n': return '\n';
            case 'r': return '\r';
            case 't': return '\t';
            case 'b': return '\b';
            case 'f': return '\f';
            case 'u' when at + 4 <= text.Length && ushort.TryParse(text.AsSpan(at, 4), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var code):
                at += 4;
                return (char)code;
            case 'u': throw Fault("a letter's code is broken");
            default: return text[at - 1];
        }
    }

    private string Word()
    {
        Next();
        var start = at;
        while (at < text.Length && !char.IsWhiteSpace(text[at]) && text[at] is not (',' or ':' or '{' or '}' or '[' or ']' or '"'))
            at++;
        return at > start ? text[start..at] : throw Fault("a value is missing");
    }

    private char Next()
    {
        while (at < text.Length && char.IsWhiteSpace(text[at]))
            at++;
        return at < text.Length ? text[at] : '\0';
    }

    private void Expect(char letter)
    {
        if (Next() != letter)
            throw Fault($"\"{letter}\" is missing");
        at++;
    }

    private FormatException Fault(string what) => new($"At letter {at}, {what}.");
}

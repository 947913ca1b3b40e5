using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;
using Direction = HarfBuzzSharp.Direction;

namespace Engine;

/// <summary>From letters to the signs of a font: joins, reorders and kerns them as their script wants it.</summary>
internal static class Shaper
{
    private const int MostKept = 4000;

    private static readonly Dictionary<(Font, string), Shaped[]> kept = [];
    private static readonly Buffer buffer = new();

    /// <summary>From left to right as they are seen, whatever the script.</summary>
    public static Shaped[] Shape(string text, Font font)
    {
        if (kept.TryGetValue((font, text), out var known))
            return known;
        if (kept.Count >= MostKept)
            kept.Clear();
        var isRightToLeft = Writing.IsRightToLeft(text) == true;
        var pieces = Split(text, font, isRightToLeft);
        if (isRightToLeft)
            pieces.Reverse();
        return kept[(font, text)] = [.. pieces];
    }

    public static void Forget() => kept.Clear();

    /// <summary>One piece for each font that is needed.</summary>
    private static List<Shaped> Split(string text, Font wanted, bool isRightToLeft)
    {
        var pieces = new List<Shaped>();
        Font? current = null;
        var (start, at) = (0, 0);
        foreach (var letter in text.EnumerateRunes())
        {
            var font = current is not null && Writing.ClingsToLast(letter) ? current : Fonts.For(letter.Value, wanted);
            if (current is not null && font != current)
            {
                pieces.Add(ShapePiece(text, start, at, current, isRightToLeft));
                start = at;
            }
            current = font;
            at += letter.Utf16SequenceLength;
        }
        if (current is not null)
            pieces.Add(ShapePiece(text, start, at, current, isRightToLeft));
        return pieces;
    }

    private static Shaped ShapePiece(string text, int start, int end, Font font, bool isRightToLeft)
    {
        var piece = text.AsSpan(start, end - start);
        buffer.ClearContents();
        buffer.AddUtf16(piece);
        buffer.GuessSegmentProperties();
        if (isRightToLeft && Writing.TurnsWithItsWord(piece))
            buffer.Direction = Direction.RightToLeft;
        font.Shapes.Shape(buffer);
        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        var signs = new ushort[infos.Length];
        var places = new SKPoint[infos.Length];
        var letters = new int[infos.Length];
        float x = 0, y = 0;
        for (var i = 0; i < infos.Length; i++)
        {
            signs[i] = (ushort)infos[i].Codepoint;
            letters[i] = start + (int)infos[i].Cluster;
            places[i] = new SKPoint((x + positions[i].XOffset) / Font.Grain, -(y + positions[i].YOffset) / Font.Grain);
            x += positions[i].XAdvance;
            y += positions[i].YAdvance;
        }
        return new Shaped(font, signs, places, letters, x / Font.Grain);
    }
}

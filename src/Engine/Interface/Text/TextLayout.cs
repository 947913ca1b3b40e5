namespace Engine;

/// <summary>
/// A text broken into lines. All lengths are shares of the letter size, as letters grow evenly;
/// so one measurement serves every size.
/// </summary>
internal sealed class TextLayout
{
    /// <summary>Side of a picture between words.</summary>
    public const float PictureSize = 1.18f;

    private const float LeastDifference = 0.2f;

    private readonly List<Word> words = [];
    private readonly List<Shaped[]> signs = [];
    private readonly List<float> widths = [];
    private readonly Font font;
    private readonly float space;
    private readonly bool hasRightToLeft;

    public TextLayout(string text, Font font)
    {
        this.font = font;
        FontsVersion = Fonts.Version;
        Words.Read(text, words);
        hasRightToLeft = Writing.Direct(words);
        space = Measure(Shaper.Shape(" ", font));
        foreach (var word in words)
        {
            var shaped = Shaper.Shape(word.Text, font);
            signs.Add(word.Seen is { } seen ? Array.ConvertAll(shaped, piece => piece.Before(seen)) : shaped);
            widths.Add((word.Picture is null ? Measure(shaped) : PictureSize) * word.Mark.Size);
        }
        Width = Widest(Break(float.MaxValue));
    }

    public int FontsVersion { get; }

    public bool BeginsRight => words.Count > 0 && words[0].IsRightToLeft;

    /// <summary>Without any break that the text does not ask for.</summary>
    public float Width { get; }

    public List<TextLine> Break(float room)
    {
        var lines = new List<TextLine>();
        var (first, x) = (0, 0f);
        for (var i = 0; i < words.Count; i++)
        {
            var gap = words[i].HasSpaceBefore && i > first ? space * words[i].Mark.Size : 0;
            if (i > first && (words[i].MustBreak || words[i].MayBreak && x + gap + Together(i) > room))
            {
                lines.Add(Place(first, i));
                first = i;
                x = 0;
                gap = 0;
            }
            x += gap + widths[i];
        }
        if (words.Count > first)
            lines.Add(Place(first, words.Count));
        return lines;
    }

    /// <summary>No more lines than the room asks for, but all of like length, so that no word is left alone on the last one.</summary>
    public List<TextLine> BreakEvenly(float room)
    {
        var lines = Break(room);
        for (float least = 0, most = room; lines.Count > 1 && most - least > LeastDifference;)
        {
            var middle = (least + most) / 2;
            var tried = Break(middle);
            if (tried.Count > lines.Count || Widest(tried) > middle)
                least = middle;
            else
                (most, lines) = (middle, tried);
        }
        return lines;
    }

    public static float Widest(List<TextLine> lines)
    {
        var widest = 0f;
        foreach (var line in lines)
            widest = MathF.Max(widest, line.Width);
        return widest;
    }

    /// <summary>Width of a word with all that must stay on its line: a price with its coin has no space between.</summary>
    private float Together(int index)
    {
        var width = widths[index];
        for (var next = index + 1; next < words.Count && !words[next].MayBreak && !words[next].MustBreak; next++)
            width += widths[next];
        return width;
    }

    /// <summary>Puts words side by side in the order in which they are seen.</summary>
    private TextLine Place(int from, int to)
    {
        var order = Order(from, to);
        var placed = new List<PlacedWord>(order.Count);
        var x = 0f;
        for (var i = 0; i < order.Count; i++)
        {
            var index = order[i];
            if (i > 0 && words[Math.Max(index, order[i - 1])].HasSpaceBefore)
                x += space * words[index].Mark.Size;
            placed.Add(new PlacedWord(words[index], signs[index], x, widths[index]));
            x += widths[index];
        }
        return new TextLine(placed, x);
    }

    /// <summary>Words of the other direction keep their own order among themselves.</summary>
    private List<int> Order(int from, int to)
    {
        var order = Enumerable.Range(from, to - from).ToList();
        if (!hasRightToLeft)
            return order;
        var turns = words[0].IsRightToLeft;
        if (turns)
            order.Reverse();
        for (var start = 0; start < order.Count; start++)
        {
            var end = start;
            while (end < order.Count && words[order[end]].IsRightToLeft != turns)
                end++;
            if (end - start < 2)
                continue;
            order.Reverse(start, end - start);
            start = end;
        }
        return order;
    }

    private static float Measure(Shaped[] pieces)
    {
        var width = 0f;
        foreach (var piece in pieces)
            width += piece.Width;
        return width;
    }
}

namespace Engine;

/// <summary>A text that somebody changes: where the next letter comes, and what is marked and will make room for it.</summary>
internal sealed class WrittenText
{
    public string Text { get; private set; } = "";

    /// <summary>Letters before the cursor.</summary>
    public int Cursor { get; private set; }

    /// <summary>What is marked lies between the cursor and this.</summary>
    private int anchor;

    public int MarkedFrom => Math.Min(anchor, Cursor);
    public int MarkedTo => Math.Max(anchor, Cursor);
    public bool IsAnyMarked => anchor != Cursor;
    public string Marked => Text[MarkedFrom..MarkedTo];

    /// <summary>Another text. The cursor stands behind it.</summary>
    public void Begin(string text)
    {
        Text = text;
        anchor = Cursor = text.Length;
    }

    public void MarkAll() => (anchor, Cursor) = (0, Text.Length);

    /// <param name="marks">all that lies on the way</param>
    public void MoveTo(int place, bool marks)
    {
        Cursor = Math.Clamp(place, 0, Text.Length);
        if (!marks)
            anchor = Cursor;
    }

    /// <summary>One letter back or on. From a marked piece without marking, to its end on that side.</summary>
    public void Step(int way, bool marks)
    {
        if (IsAnyMarked && !marks)
            MoveTo(way < 0 ? MarkedFrom : MarkedTo, marks: false);
        else
            MoveTo(Cursor + way, marks);
    }

    /// <summary>In place of what is marked.</summary>
    public void Write(string letters)
    {
        var from = MarkedFrom;
        Text = string.Concat(Text.AsSpan(0, from), letters, Text.AsSpan(MarkedTo));
        anchor = Cursor = from + letters.Length;
    }

    /// <summary>What is marked, or the next letter on that side.</summary>
    public void Delete(int way)
    {
        if (!IsAnyMarked)
            Step(way, marks: true);
        Write("");
    }
}

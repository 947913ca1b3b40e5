namespace Engine;

/// <summary>A piece of text that stays together on its line, or a picture between words.</summary>
internal readonly record struct Word(string Text, TextMark Mark, IPicture? Picture = null)
{
    public bool HasSpaceBefore { get; init; }

    /// <summary>It may begin a new line.</summary>
    public bool MayBreak { get; init; }

    /// <summary>Only so many of its letters are seen. It is laid out as a whole all the same.</summary>
    public int? Seen { get; init; }

    /// <summary>Seen right of the word that follows it.</summary>
    public bool IsRightToLeft { get; init; }

    /// <summary>It must begin a new line.</summary>
    public bool MustBreak { get; init; }
}

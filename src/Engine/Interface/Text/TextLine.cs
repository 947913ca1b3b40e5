namespace Engine;

/// <summary>A word in its place; x and width in shares of the style's letter size.</summary>
internal readonly record struct PlacedWord(Word Word, Shaped[] Signs, float X, float Width);

/// <summary>A laid-out line, from left to right as it is seen.</summary>
internal sealed record TextLine(List<PlacedWord> Words, float Width)
{
    /// <summary>Of its largest word; 1 without any tags.</summary>
    public float Height { get; } = Words.Count == 0 ? 1 : Words.Max(static placed => placed.Word.Mark.Size);
}

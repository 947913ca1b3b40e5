namespace Content;

/// <summary>One thing of the game, and the key of what is worth knowing about it.</summary>
internal sealed record FieldReport(IPicture Picture, string TextKey);

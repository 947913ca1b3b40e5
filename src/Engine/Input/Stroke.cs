namespace Engine;

/// <summary>A key that went down, or letters that were typed, and what was held meanwhile.</summary>
public readonly record struct Stroke(Key? Key, string Text, bool IsWithShift, bool IsWithControl);
